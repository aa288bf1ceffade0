namespace QvApiModels.Hero;

public sealed class BattlePowerTopHero
{
    public int UnitMetaId { get; set; }
    public int CostumeMetaId { get; set; }
    public int BattlePower { get; set; }
}
