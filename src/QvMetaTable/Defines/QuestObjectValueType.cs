namespace QvMetaTable.Defines;

/// <summary>Whether a goal is a number of times or a value to reach.</summary>
public enum QuestObjectValueType
{
    Times = 0,
    Abs = 1,
}
