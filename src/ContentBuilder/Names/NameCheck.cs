/*
 * Loads the tables, collects each name that a sheet mentions or BuiltNames composes, and has Judge
 * look it up in the Stock. Run then adds what the other checks find, all as lines of the form
 * "place: problem". InShort relies on that form when it shortens the list.
 */
using System.Text.RegularExpressions;
using QvMetaTable;
using QvMetaTable.Base;
using QvMetaTable.Interface;
using QvMetaTable.Marks;
using QvMetaTable.Tables.Client;

namespace ContentBuilder.Names;

/// <summary>Looks for everything that any table names, and for the texts of all layouts in every language, and lists what is missing, each with its place.</summary>
internal static partial class NameCheck
{
    /// <param name="files">The tables.</param>
    /// <param name="content">What they were made of.</param>
    public static async Task<List<string>> Run(IMetaFileProvider files, ContentFolder content)
    {
        var (tables, clientTables) = (new MetaTableService(files), new ClientMetaTableService(files));
        // Has to come before the rest, since BuiltNames and the later checks read rows from these
        // repositories.
        await tables.LoadAsync(0);
        // A table that both services know is loaded once, through the repository of the first.
        Sheet[] sheets = await Task.WhenAll(tables.Repositories.Concat(clientTables.Repositories).DistinctBy(table => table.TableFileName).Select(table => Sheet.Load(table, files)));
        var stock = new Stock(content, sheets);
        var builtNames = new BuiltNames(tables);

        var findings = new List<string>();
        foreach (Sheet sheet in sheets)
        {
            findings.AddRange(sheet.UnmarkedColumns.Select(column => $"{sheet.Table}, column {column}: mark what it names, or mark it [Plain]"));
            Mention[] built = [.. sheet.Rows.SelectMany(each => builtNames.Of(each.Row), (each, name) => new Mention(sheet.Table, each.Id, name.Column, name.Mark, name.Name))];
            HashSet<string> ruled = [.. built.Select(mention => mention.Column)];
            // A cell that is only part of a name is not looked up by itself where a built name
            // covers its column. This goes by column for the whole sheet, so one row with a built
            // name is enough to exempt the others.
            var whole = sheet.Mentions().Where(mention => mention.Mark is not NamePartAttribute || !ruled.Contains(mention.Column));
            findings.AddRange(whole.Concat(built).Select(mention => Judge(stock, mention)).OfType<string>());
        }

        var systemTexts = new AllRows<SystemStringData>("BuiltIn/system_string_data");
        await systemTexts.LoadAsync(files, 0, CancellationToken.None);
        return
        [
            .. findings,
            .. EventCheck.Run(tables, content),
            .. HeroCheck.Run(tables),
            .. SkillCheck.Run(tables),
            .. LayoutTexts.Missing(content, [.. tables.StringRepository.GetValues().Select(row => row.Id), .. systemTexts.Select(row => row.Id)]),
            .. TextCheck.Run("string_data", [.. tables.StringRepository.GetValues().Select(static row => (row.Id, (ILocalizedText)row))]),
            .. TextCheck.Run("script_data", [.. tables.ScriptRepository.GetValues().Select(static row => (row.Id, (ILocalizedText)row))]),
            .. TextCheck.Run("system_string_data", [.. systemTexts.Select(static row => (row.Id, (ILocalizedText)row))]),
        ];
    }

    /// <summary>What <see cref="Run"/> found, for somebody who has just added a row: each missing thing once, and few of a kind.</summary>
    public static IEnumerable<string> InShort(IEnumerable<string> findings)
    {
        const int Few = 3;
        // Equal problems count once, wherever they stand, and the rest is grouped by place without
        // the row: "a, row 5, column B: x" falls under "a, column B". Each finding needs a ": ",
        // or the slice throws.
        foreach (var column in findings.DistinctBy(static finding => finding[finding.IndexOf(": ", StringComparison.Ordinal)..]).GroupBy(static finding => Row().Replace(finding.Split(": ")[0], "")))
        {
            foreach (string finding in column.Take(Few)) yield return finding;
            // Five different findings in a column give three lines and then "2 more".
            if (column.Count() > Few) yield return $"{column.Key}: {column.Count() - Few} more";
        }
    }

    /// <summary>
    /// Matches only where a column follows, so a place that ends with its row keeps the row and
    /// forms a group of its own.
    /// </summary>
    [GeneratedRegex(", row .*(?=, column)")]
    private static partial Regex Row();

    /// <summary>
    /// Null from the Stock means that it cannot tell, which is reported as well; a null from here
    /// means that all is well, and Run drops it with OfType.
    /// </summary>
    private static string? Judge(Stock stock, Mention mention) => stock.Has(mention.Mark, mention.Name) switch
    {
        true => null,
        false => $"{mention.Place}: there is no {mention.Wanted}",
        null => $"{mention.Place}: the check has no rule for this [{mention.Kind}]",
    };
}
