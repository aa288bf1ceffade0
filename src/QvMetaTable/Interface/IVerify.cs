namespace QvMetaTable.Interface;

/// <summary>A row or a table that can check itself against the other tables.</summary>
public interface IVerify
{
    /// <summary>Checks to the end and lists every finding in the report, one a line.</summary>
    (bool Success, string Report) Verify(MetaTableService service);
}
