using System.Globalization;
using System.Reflection;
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

    /// <summary>Adds a line for every text column of the row that holds a broken spreadsheet reference. True when there is none.</summary>
    public static bool CheckRefErrors(object row, StringBuilder report)
    {
        bool success = true;
        foreach (PropertyInfo property in row.GetType().GetProperties())
        {
            if (property.PropertyType != typeof(string) || !ContainsRefErrorString((string?)property.GetValue(row)))
                continue;
            report.Append('\'').Append(property.Name).Append("' 칼럼에 #REF! 문자열이 들어있습니다.\n");
            success = false;
        }

        return success;
    }

    /// <summary>
    /// Checks every row of a table. The report begins with the table's name; each row that fails adds a line such as "ID : 7" and its own findings.
    /// </summary>
    public static (bool Success, string Report) VerifyRows<K, T>(
        string tableFileName, IEnumerable<KeyValuePair<K, T>> rows, MetaTableService service, string keyLabel = "ID")
        where T : IVerify
    {
        var report = new StringBuilder().Append(tableFileName).Append('\n');
        bool success = true;
        foreach ((K key, T row) in rows)
        {
            (bool rowSuccess, string rowReport) = VerifyRow(row, service);
            if (rowSuccess)
                continue;
            report.Append(CultureInfo.InvariantCulture, $"{keyLabel} : {key}\n{rowReport}\n");
            success = false;
        }

        return (success, report.ToString());
    }

    /// <summary>A check that breaks off must not hide what the other rows have to report.</summary>
    private static (bool Success, string Report) VerifyRow(IVerify row, MetaTableService service)
    {
        try
        {
            return row.Verify(service);
        }
        catch (Exception e)
        {
            return (false, e.Message + "\n");
        }
    }
}
