using System.Numerics;
using QvEngine.Layouts;

namespace QvEngine.Widgets;

/// <summary>
/// A list or grid of any length that builds only the rows in sight and fills them again as they come. The first element inside it in the
/// layout is the row. Rows may differ in length and may change it at any time: a row without a length of its own follows its content, and
/// one without content is as long as the view. Whatever changes, the list holds on to a row in sight, and at its end to the last one.
/// </summary>
[LayoutName("List")]
public sealed partial class ListView : ScrollView
{
    private Action<ListRow, int>? _fill;

    /// <summary>The object that rows are copied from. It may also be copied for use outside the list.</summary>
    public GameObject? Row { get; set; }

    /// <summary>So many cells side by side (in a horizontal list: below each other); 0 for as many as fit.</summary>
    public int Columns { get; set; } = 1;

    /// <summary>Free room between two columns and two rows.</summary>
    public Vector2 Spacing { get; set; }

    /// <summary>Free edges: left, top, right, bottom.</summary>
    public Vector4 Padding { get; set; }

    /// <summary>Where the rows stand when they do not fill the list. Without it they begin at its start and stand in the middle across.</summary>
    public Alignment? Align { get; set; }

    public int Count { get; private set; }

    /// <summary>Says what the list shows. The rows come with the next <see cref="Refill"/>.</summary>
    /// <param name="count">How many rows there are.</param>
    /// <param name="fill">Writes the content of an index into a row.</param>
    /// <param name="click">Answers a tap on the button that the row carries itself.</param>
    public void Init<TRow>(int count, Action<TRow, int> fill, Action<TRow, int>? click = null) where TRow : Component
    {
        Count = count;
        _fill = (row, index) => fill(row.As<TRow>(), index);
        _click = click is null ? null : row => click(row.As<TRow>(), row.Index);
    }

    /// <summary>Changes the number of rows. Those in sight stay as they are where they can.</summary>
    public void SetCount(int count)
    {
        Count = count;
        if (_isFilled) Update();
    }

    /// <summary>Fills all rows anew, beginning with this one.</summary>
    public void Refill(int first = 0)
    {
        Restart();
        Show(AtStart(first));
    }

    /// <summary>Fills all rows anew and shows the last ones.</summary>
    public void RefillFromEnd()
    {
        Restart();
        Show(AtEnd());
    }

    /// <summary>Fills the rows in sight again, in their place. Before the first <see cref="Refill"/> it does that.</summary>
    public void Refresh()
    {
        if (!_isFilled)
        {
            Refill();
            return;
        }

        for (int i = 0; i < _rows.Count; i++)
            if (_rows[i].Index < Count) Fill(_rows[i]);
        Update();
    }

    /// <summary>Takes all rows away. They are kept for later.</summary>
    public void Clear()
    {
        Count = 0;
        Refill();
    }

    /// <summary>The row that shows this index now, or null when it is out of sight.</summary>
    public T? RowAt<T>(int index) where T : Component => Find(index)?.As<T>();

    /// <summary>The first row that is built now.</summary>
    public int FirstRow => _rows.Count == 0 ? 0 : _rows.Min(static row => row.Index);

    /// <summary>One past the last row that is built now.</summary>
    public int EndRow => _rows.Count == 0 ? 0 : _rows.Max(static row => row.Index) + 1;

    /// <summary>What a row object shows now, or -1.</summary>
    public int IndexOf(GameObject row) => _rows.Find(one => ReferenceEquals(one.Object, row))?.Index ?? -1;

    /// <summary>Brings a row to the middle, at once or at a speed in units per second.</summary>
    public void CenterOn(int index, float speed = 0, Action? arrived = null) => GoTo(new ListHold(LineOf(index), 0.5f, 0), speed, arrived);

    /// <summary>Brings a row to the beginning of the view, at once or at a speed in units per second.</summary>
    public void StartWith(int index, float speed = 0, Action? arrived = null) => GoTo(AtStart(index), speed, arrived);

    private protected override void OnBuilt()
    {
        base.OnBuilt();
        if (Row == null && Content is not null && Content.GameObject.ChildCount > 0) Row = Content.GameObject.Child(0);
        if (Row != null) Row.SetActive(false);
    }
}
