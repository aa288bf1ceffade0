using QvMetaTable;
using QvMetaTable.Base;
using QvMetaTable.Marks;

namespace ContentBuilder.Tests.GameTables.Names;

/// <summary>Looks for everything that any table names, and lists all that is missing, each with its table, row and column.</summary>
internal static class NameCheck
{
    /// <param name="files">The tables.</param>
    /// <param name="unbuilt">Layouts and scripts whose paths begin with one of these may be missing.</param>
    public static async Task<List<string>> Run(IMetaFileProvider files, string[] unbuilt)
    {
        var (tables, clientTables) = (new MetaTableService(files), new ClientMetaTableService(files));
        await tables.LoadAsync(0);
        Sheet[] sheets = await Task.WhenAll(tables.Repositories.Concat(clientTables.Repositories).DistinctBy(table => table.TableFileName).Select(table => Sheet.Load(table, files)));
        var stock = new Stock(new ContentFolder(Path.Combine(Repository.FindRoot(), "content")), sheets);
        var builtNames = new BuiltNames(tables);

        var findings = new List<string>();
        foreach (Sheet sheet in sheets)
        {
            findings.AddRange(sheet.UnmarkedColumns.Select(column => $"{sheet.Table}, column {column}: mark what it names, or mark it [Plain]"));
            Mention[] built = [.. sheet.Rows.SelectMany(each => builtNames.Of(each.Row), (each, name) => new Mention(sheet.Table, each.Id, name.Column, name.Mark, name.Name))];
            HashSet<string> ruled = [.. built.Select(mention => mention.Column)];
            var whole = sheet.Mentions().Where(mention => mention.Mark is not NamePartAttribute || !ruled.Contains(mention.Column));
            findings.AddRange(whole.Concat(built).Where(mention => !IsExcused(mention)).Select(mention => Judge(stock, mention)).OfType<string>());
        }

        return findings;

        bool IsExcused(Mention mention) =>
            mention.Mark is LayoutNameAttribute or DataNameAttribute && unbuilt.Any(folder => mention.Name.StartsWith(folder, StringComparison.OrdinalIgnoreCase));
    }

    private static string? Judge(Stock stock, Mention mention) => stock.Has(mention.Mark, mention.Name) switch
    {
        true => null,
        false => $"{mention.Place}: there is no {mention.Kind} '{mention.Name}'",
        null => $"{mention.Place}: the check has no rule for this [{mention.Kind}]",
    };
}
