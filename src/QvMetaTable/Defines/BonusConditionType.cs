namespace QvMetaTable.Defines;

/// <summary>The members that an expedition likes to see in its party.</summary>
public enum BonusConditionType
{
    Star1 = 0,
    Star2 = 1,
    Star3 = 2,
    Star4 = 3,
    Star5 = 4,
    Legend = 5,
    AwakenStar3 = 6,
    AwakenStar4 = 7,
    AwakenStar5 = 8,
    AwakenLegend = 9,
    Red = 10,
    Green = 11,
    Blue = 12,
    Yellow = 13,
    Purple = 14,
    Attacker = 15,
    Defender = 16,
    Supporter = 17,
    Puzzler = 18,
    Human = 19,
    HumanMan = 20,
    HumanWoman = 21,
}
