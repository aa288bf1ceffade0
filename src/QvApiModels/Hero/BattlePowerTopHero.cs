namespace QvApiModels.Hero;

/// <summary>One of the five heroes whose sum is the player's power.</summary>
public sealed class BattlePowerTopHero
{
    public int UnitMetaId { get; set; }
    public int CostumeMetaId { get; set; }
    public int BattlePower { get; set; }
}
