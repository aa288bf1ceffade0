namespace QvApiModels.Hero.Private;

/// <summary>Travels in <see cref="AddNewHeroAndCostumeResponse"/> and <see cref="PrivateMemberHeroResponse"/>.</summary>
public sealed class Hero
{
    public long SlotId { get; set; }
    public int UnitMetaId { get; set; }
}
