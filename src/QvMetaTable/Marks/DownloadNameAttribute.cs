namespace QvMetaTable.Marks;

/// <summary>A picture on the content host, as FAMILY/NAME.</summary>
public sealed class DownloadNameAttribute(params string[] patterns) : ColumnMarkAttribute(patterns);
