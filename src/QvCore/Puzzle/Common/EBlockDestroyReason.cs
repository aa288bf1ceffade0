namespace QvCore.Puzzle.Common;

/// <summary>Why a block left the board.</summary>
public enum EBlockDestroyReason
{
    None = 0,
    NormalMatch = 1,
    Execute = 2,
    Select = 3,
    Horizontal = 4,
    Vertical = 5,
    ColorGem = 6,
    Missile = 7,
    Stripe_Horizontal_Vertical = 8,
    BigStripe_ColorGem = 9,
    Bomb_ColorGem_ColorGem = 10,
    ThroughSkill = 11,
    MissileBlockItSelf = 12,
    MissileMissleMergedBlock = 13,
    ColorGemMissileMergedBlock = 14,
    GimickBlockDisappear = 15,
    AroundDamage = 16,
    ReachedYZero = 17,
    MergedMissileBlock = 18,
    MergedMissileNotCreateAttack = 19,
    Max = 20,
}
