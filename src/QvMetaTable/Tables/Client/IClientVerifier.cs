namespace QvMetaTable.Tables.Client;

/// <summary>A table that can check itself against those that only the client has.</summary>
public interface IClientVerifier
{
    (bool Success, string Report) Verify(ClientMetaTableService tables);
}
