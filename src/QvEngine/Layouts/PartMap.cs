namespace QvEngine.Layouts;

/// <summary>Knows for every object of a template the one that stands for it in the copy.</summary>
internal sealed class PartMap
{
    private readonly Dictionary<GameObject, GameObject> _copies = [];

    public void Add(GameObject template, GameObject copy) => _copies.Add(template, copy);

    public void Clear() => _copies.Clear();

    /// <summary>The component's place among those of its object, which is the same in every copy.</summary>
    public static int IndexOf(Component part)
    {
        var all = part.GameObject.Components;
        int index = 0;
        while (!ReferenceEquals(all[index], part)) index++;
        return index;
    }

    public GameObject Of(GameObject part) => _copies.GetValueOrDefault(part, part);

    public Component Of(Component part) =>
        _copies.TryGetValue(part.GameObject, out var copy) ? copy.Components[IndexOf(part)] : part;

    /// <summary>What a field of the copy holds where the template's holds <paramref name="value"/>. Parts outside the template stay the same.</summary>
    public object? Of(object? value)
    {
        switch (value)
        {
            case null: return null;
            case GameObject part: return Of(part);
            case Transform place: return Of(place.GameObject).Transform;
            case Component part: return Of(part);
            case Array array:
                var copies = Array.CreateInstance(array.GetType().GetElementType()!, array.Length);
                for (int i = 0; i < array.Length; i++) copies.SetValue(Of(array.GetValue(i)), i);
                return copies;
            default:
                var plan = CopyPlan.Of(value.GetType());
                object record = plan.New();
                plan.Copy(value, record, this);
                return record;
        }
    }
}
