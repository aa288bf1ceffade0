namespace QvMetaTable.Defines;

/// <summary>What kind of being a unit is.</summary>
public enum SpeciesType
{
    Human = 0,
    Monster = 1,
    HumanMan = 2,
    HumanWoman = 3,
    Player = 4,
}
