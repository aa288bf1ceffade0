namespace QvMetaTable.CsvSerializer;

/// <summary>
/// Marks an enumeration whose cells may also hold a number, several names with commas between them, or a name in another case.
/// The cells of any other enumeration must hold the exact name of a member.
/// </summary>
[AttributeUsage(AttributeTargets.Enum)]
public sealed class CsvLenientAttribute : Attribute;
