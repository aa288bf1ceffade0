using LocalServer.People;
using QvApiModels.Hero;

namespace LocalServer.League.Honor;

/// <summary>The heroes of a deck as they are now. Decks are stored as slot ids, so that their heroes go on growing during a season.</summary>
internal sealed record Troop(List<HeroInventoryUnitWithCostume> Heroes)
{
    public int Power => Heroes.Sum(hero => hero.BattlePower);

    public List<long> SlotIds => Heroes.ConvertAll(hero => hero.Id);

    /// <summary>Empty positions are left out.</summary>
    public static Troop Of(Person owner, IEnumerable<long> slotIds) => new([.. slotIds.Join(owner.Heroes, id => id, hero => hero.Id, (_, hero) => hero)]);
}
