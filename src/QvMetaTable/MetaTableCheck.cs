using QvMetaTable.Base;
using QvMetaTable.Defines;
using QvMetaTable.Interface;
using QvMetaTable.Repositories;
using QvMetaTable.Repositories.Client;
using QvMetaTable.Tables;
using QvMetaTable.Tables.Client;

namespace QvMetaTable;

/// <summary>Checks a whole set of table files, for whoever edits or delivers them.</summary>
public static class MetaTableCheck
{
    /// <summary>
    /// Lists everything that is wrong with the tables; nothing when they are fit to be played.
    /// <paramref name="builtInFiles"/> has the table that the game needs before the others arrive.
    /// </summary>
    public static async Task<List<string>> Run(IMetaFileProvider files, IMetaFileProvider builtInFiles)
    {
        var service = new MetaTableService(files);
        var clientService = new ClientMetaTableService(files);
        var systemStrings = new SystemStringRepository();
        List<string> findings =
        [
            .. await LoadAll(service.Repositories, files),
            .. await LoadAll(clientService.Repositories, files),
            .. await LoadAll([systemStrings], builtInFiles),
        ];

        // Rows name rows of other tables, so that one missing table would bring up faults where there are none.
        if (findings.Count > 0)
            return findings;

        IEnumerable<IRepository> repositories = [.. service.Repositories, .. clientService.Repositories, systemStrings];
        foreach (IVerify table in repositories.OfType<IVerify>())
        {
            (bool success, string report) = table.Verify(service);
            if (!success)
                findings.Add(report);
        }

        foreach (HelperData helper in service.HelperRepository.GetValues())
        {
            (bool success, string report) = helper.Verify(clientService);
            if (!success)
                findings.Add($"helper_data\nID : {helper.Id}\n{report}");
        }

        findings.AddRange(MissingConstants(service.ConstantRepository));
        return findings;
    }

    private static IEnumerable<string> MissingConstants(ConstantRepository constants)
    {
        IEnumerable<string> keys = ConstantKeys.All;
        if (constants.Get(ConstantKeys.FastAutoReward_MaxCount) != null)
            keys = keys.Concat(Enumerable.Range(1, constants.GetInt(ConstantKeys.FastAutoReward_MaxCount)).Select(ConstantKeys.FastAutoReward_Cost_Count));
        return keys.Where(key => constants.Get(key) == null).Select(key => $"constant_data: {key} is missing.");
    }

    private static async Task<List<string>> LoadAll(IEnumerable<IRepository> repositories, IMetaFileProvider files)
    {
        var failures = new List<string>();
        foreach (IRepository repository in repositories)
        {
            try
            {
                await repository.LoadAsync(files, 0, CancellationToken.None);
            }
            catch (Exception e)
            {
                failures.Add(e.Message);
            }
        }

        return failures;
    }
}
