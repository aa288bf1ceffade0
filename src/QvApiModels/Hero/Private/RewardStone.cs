/*
 * Ties a stone's meta id and count to a hero's meta id, not to an inventory slot.
 */
namespace QvApiModels.Hero.Private;

/// <summary>Travels in <see cref="AddNewHeroAndCostumeResponse"/>.</summary>
public sealed class RewardStone
{
    public int HeroMetaId { get; set; }
    public int MetaId { get; set; }
    public int Count { get; set; }
}
