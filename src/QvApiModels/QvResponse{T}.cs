namespace QvApiModels;

/// <summary>The envelope of an answer with a value.</summary>
public sealed class QvResponse<T> : QvResponse
{
    /// <summary>Means nothing unless the result code is 0.</summary>
    public T? Value { get; set; }
}
