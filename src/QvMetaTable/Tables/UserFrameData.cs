using QvMetaTable.CsvSerializer;

namespace QvMetaTable.Tables;

/// <summary>A frame for a player's picture.</summary>
[CsvObject]
public sealed partial class UserFrameData : ProfileItemData;
