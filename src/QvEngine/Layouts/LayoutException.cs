namespace QvEngine.Layouts;

/// <summary>A fault in a layout, with the place to mend it.</summary>
public sealed class LayoutException : Exception
{
    public LayoutException(string file, int line, string problem)
        : base($"{file}({line}): {problem}")
    {
        File = file;
        Line = line;
    }

    /// <summary>All faults of one file in one error; the place is that of the first.</summary>
    internal LayoutException(List<LayoutException> faults)
        : base(string.Join('\n', faults.Select(static fault => fault.Message)))
    {
        File = faults[0].File;
        Line = faults[0].Line;
    }

    public string File { get; }

    public int Line { get; }
}
