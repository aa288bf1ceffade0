namespace QvMetaTable.Defines;

/// <summary>How long a status effect lasts.</summary>
public enum StatusEffectApplyType
{
    Normal = 0,
    Maintain = 1,
    Countdown = 2,
    NormalOnce = 3,
}
