namespace QvMetaTable.Defines;

/// <summary>From which table the figure of a story character comes.</summary>
public enum NpcResourceType
{
    Npc = 0,
    Unit = 1,
    Helper = 2,
}
