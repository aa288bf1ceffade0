namespace QvMetaTable.Custom;

/// <summary>The places that a monster has for passive skills.</summary>
public enum PassiveSkillType
{
    Passive1 = 0,
    Passive2 = 1,
    Awaken = 2,
    Max = 3,
}
