namespace QvMetaTable.Defines;

/// <summary>On whose turn a status effect acts and counts down.</summary>
public enum StatusEffectApplyTiming
{
    Own = 0,
    Enemy = 1,
}
