namespace QvMetaTable.Marks;

/// <summary>A sound or a voice.</summary>
public sealed class SoundNameAttribute : ColumnMarkAttribute;
