namespace QvApiModels.Hero.Private;

/// <summary>Travels in <see cref="AddNewCostumeResponse"/>.</summary>
public sealed class Costume
{
    public long SlotId { get; set; }
    public int CostumeMetaId { get; set; }
}
