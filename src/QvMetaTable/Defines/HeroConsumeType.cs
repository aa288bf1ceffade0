namespace QvMetaTable.Defines;

/// <summary>What a step of hero growth uses up.</summary>
public enum HeroConsumeType
{
    None = 0,
    Currency = 1,
    Item = 2,
    SameHeroSoulStone = 3,
    SameHeroLegendPiece = 4,
}
