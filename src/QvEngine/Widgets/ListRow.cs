namespace QvEngine.Widgets;

/// <summary>A row object of a list and what it shows now.</summary>
internal sealed class ListRow(GameObject row)
{
    private Component? _component;

    public GameObject Object { get; } = row;

    public int Index { get; set; } = -1;

    /// <summary>Its length when the list last looked.</summary>
    public float Length { get; set; }

    /// <summary>The row's component, looked up once.</summary>
    public T As<T>() where T : Component
    {
        if (_component is not T) _component = Object.Get<T>();
        return _component is T row ? row : throw new InvalidOperationException($"Row {Object} has no {typeof(T).Name}.");
    }
}
