/*
 * Passes helper lookups on to the table's repository and, for verification, gives VerifyUtils the
 * rows with a check that runs a row against the client's tables.
 */
using QvMetaTable.Repositories;
using QvMetaTable.Tables;
using QvMetaTable.Tables.Client;
using QvMetaTable.Utils;

namespace QvMetaTable.Custom;

/// <summary>The helpers, with what the client shows of them.</summary>
public sealed class HelperCustomRepository(HelperRepository repository) : IClientVerifier
{
    public HelperData? Get(int id) => repository.Get(id);

    public (bool Success, string Report) Verify(ClientMetaTableService tables) => VerifyUtils.VerifyRows(repository.TableFileName, repository, row => row.Verify(tables));
}
