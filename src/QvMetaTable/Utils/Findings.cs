using System.Reflection;
using System.Text;

namespace QvMetaTable.Utils;

/// <summary>Gathers what the check of a row finds, one finding a line. A row without findings passes.</summary>
public sealed class Findings
{
    private readonly StringBuilder _lines = new();

    public bool None => _lines.Length == 0;

    public (bool Success, string Report) Result => (None, _lines.ToString());

    public void Add(string finding) => _lines.Append(finding).Append('\n');

    /// <summary>Adds the finding unless the condition holds. Gives the condition back, for checks that depend on it.</summary>
    public bool Require(bool condition, string finding)
    {
        if (!condition)
            Add(finding);
        return condition;
    }

    /// <summary>Adds that a row of another table is missing, unless it was found. The reference says by what it was looked for.</summary>
    public bool RequireRow<T>(T? found, object reference) where T : class =>
        Require(found != null, $"{typeof(T).Name}가 존재하지 않습니다. {reference}");

    /// <summary>Adds every text column of the row that holds a broken spreadsheet reference. With a row id, each gets a line that names the row as well.</summary>
    public void AddRefErrors(object row, int? rowId = null)
    {
        foreach (PropertyInfo property in RowText.Columns(row))
        {
            if (property.PropertyType != typeof(string) || !VerifyUtils.ContainsRefErrorString((string?)property.GetValue(row)))
                continue;
            if (rowId != null)
                Add($"{rowId} : {property.Name} 에 #REF! 문자열이 들어있습니다.");
            Add($"'{property.Name}' 칼럼에 #REF! 문자열이 들어있습니다.");
        }
    }
}
