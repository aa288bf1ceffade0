namespace Game.Stories.Lessons;

/// <summary>Something at which a lesson points. What its numbers and words mean is told in the README of the content's folder Tutorials.</summary>
public sealed class MaskData
{
    public eMaskType Type { get; init; }

    public IReadOnlyList<int> IntDatas { get; init; } = [];

    public IReadOnlyList<string> StrDatas { get; init; } = [];

    /// <summary>A number, or the usual one where the script has none.</summary>
    public int Int(int index, int usual = 0) => index < IntDatas.Count ? IntDatas[index] : usual;

    /// <summary>A word, or an empty one.</summary>
    public string Str(int index) => index < StrDatas.Count ? StrDatas[index] : "";
}
