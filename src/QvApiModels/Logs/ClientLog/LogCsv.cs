namespace QvApiModels.Logs.ClientLog;

/// <summary>A record that gives some columns of a row in a server's battle log. Uneven blanks are part of that file format.</summary>
public interface LogCsv
{
    /// <summary>The columns' names. Heroes number theirs by their place in the team, counted from 0.</summary>
    string ToKey(int index);

    string ToValue();

    /// <summary>The same columns, empty.</summary>
    string ToNull();
}
