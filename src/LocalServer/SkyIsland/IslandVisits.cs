using LocalServer.Battles;
using QvApiModels.SkyIsland;
using QvMetaTable.Defines;
using QvMetaTable.Tables;
using Visit = LocalServer.SkyIsland.IslandState.Visit;

namespace LocalServer.SkyIsland;

/// <summary>A player's stages and curses on the islands. Both last until the island opens anew.</summary>
internal sealed class IslandVisits(Player player)
{
    private readonly IslandState _state = player.State<IslandState>();

    public List<int> ClearedStages => [.. Current().SelectMany(visit => visit.ClearedStages)];

    public List<CursedHero> CursedHeroes =>
        [.. Current().SelectMany(visit => visit.Curses).Select(curse => new CursedHero { HeroMetaId = curse.Key, Amount = curse.Value })];

    private int MostCurses => player.Call.Tables.ConstantRepository.GetInt(ConstantKeys.Clown_Curse_Max);

    public Visit Enter(SkyIslandOpen opening) =>
        During(opening) ?? (_state.Visits[opening.Id] = new Visit { OpenedAt = opening.StartAt });

    /// <summary>The visit in which a battle began, even if its island has left since.</summary>
    public Visit Of(BattleTicket battle) => _state.Visits[IslandOf(battle).Id];

    public SkyIslandData IslandOf(BattleTicket battle) => player.Call.Tables.SkyIslandRepository.GetByStageId(battle.StageId)!;

    public bool IsAnyBarred(BattleTicket battle) => battle.UnitIds.Exists(unit => Of(battle).Curses.GetValueOrDefault(unit) >= MostCurses);

    /// <summary>
    /// Takes the whole list as the battle sees it. Only those who fight in the circus can be cursed, and no report lifts a curse;
    /// the rest of the list is passed over, since a refusal would cost the player the battle.
    /// </summary>
    public void NoteCurses(BattleTicket battle, List<CursedHero>? reported)
    {
        if (reported == null || IslandOf(battle).IslandType != IslandType.Circus) return;

        Dictionary<int, int> curses = Of(battle).Curses;
        foreach (int unit in battle.UnitIds)
        {
            int amount = Math.Min(MostCurses, reported.Find(hero => hero?.HeroMetaId == unit)?.Amount ?? 0);
            if (amount > curses.GetValueOrDefault(unit)) curses[unit] = amount;
        }
    }

    private IEnumerable<Visit> Current() => new IslandSchedule(player.Call).Open.Select(During).OfType<Visit>();

    private Visit? During(SkyIslandOpen opening) =>
        _state.Visits.GetValueOrDefault(opening.Id) is { } visit && visit.OpenedAt >= opening.StartAt ? visit : null;
}
