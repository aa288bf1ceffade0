using System.Globalization;
using System.Text;
using QvMetaTable.Interface;

namespace QvMetaTable.Utils;

/// <summary>What the checks of the tables share.</summary>
public static class VerifyUtils
{
    /// <summary>What a spreadsheet leaves in a cell whose reference broke.</summary>
    public const string RefErrorString = "#REF!";

    /// <summary>Whether the text holds a broken spreadsheet reference.</summary>
    public static bool ContainsRefErrorString(string? str) =>
        str != null && str.Contains(RefErrorString, StringComparison.Ordinal);

    /// <summary>How many of the placeholders {0}, {1}, {2} ... the text has, up to the first that is missing.</summary>
    public static int GetArgumentCount(string? str)
    {
        int count = 0;
        while (str != null && str.Contains(string.Create(CultureInfo.InvariantCulture, $"{{{count}}}"), StringComparison.Ordinal))
            count++;
        return count;
    }

    /// <summary>
    /// Checks every row of a table whose class has a check. The report begins with the table's name; each row that fails adds a line such as "ID : 7" and its own findings.
    /// </summary>
    public static (bool Success, string Report) VerifyRows<K, T>(
        string tableFileName, IEnumerable<KeyValuePair<K, T>> rows, MetaTableService service, string? keyLabel = "ID") =>
        VerifyRows(tableFileName, rows, row => row is IVerify check ? check.Verify(service) : (true, ""), keyLabel);

    /// <summary>The same for rows whose check is not their own.</summary>
    public static (bool Success, string Report) VerifyRows<K, T>(
        string tableFileName, IEnumerable<KeyValuePair<K, T>> rows, Func<T, (bool Success, string Report)> verify, string? keyLabel = "ID")
    {
        var report = new StringBuilder().Append(tableFileName).Append('\n');
        bool success = true;
        foreach ((K key, T row) in rows)
        {
            (bool rowSuccess, string rowReport) = VerifyRow(row, verify);
            if (rowSuccess)
                continue;
            if (keyLabel != null)
                report.Append(CultureInfo.InvariantCulture, $"{keyLabel} : {key}\n");
            report.Append(rowReport).Append('\n');
            success = false;
        }

        return (success, report.ToString());
    }

    /// <summary>A check that breaks off must not hide what the other rows have to report.</summary>
    private static (bool Success, string Report) VerifyRow<T>(T row, Func<T, (bool Success, string Report)> verify)
    {
        try
        {
            return verify(row);
        }
        catch (Exception e)
        {
            return (false, e.Message + "\n");
        }
    }
}
