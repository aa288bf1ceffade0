namespace QvMetaTable.Defines;

/// <summary>Who receives a status effect.</summary>
public enum StatusEffectApplyTarget
{
    Caster = 0,
    Target = 1,
}
