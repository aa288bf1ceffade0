namespace QvMetaTable.Defines;

/// <summary>The side on which a speaker stands.</summary>
public enum DialoguePosition
{
    Left = 0,
    Right = 1,
}
