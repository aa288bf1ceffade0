using QvEngine.Layouts;

namespace QvEngine.Tests.Layouts;

/// <summary>Stands for a page of the game, with every kind of bound field.</summary>
public sealed class Sheet : Component
{
    [Bind] private Label _txtTitle;
    [Bind] private GameObject _row;
    [Bind] private Label[] _tabs;
    [Bind] private Badge _badge;
    [Bind] private Badge[] _badges = [];
    [Bind] private Transform? _free;
    [Bind] private Label? _own;

    public Label Title => _txtTitle;

    public GameObject Row => _row;

    public Label[] Tabs => _tabs;

    public Badge Badge => _badge;

    public Badge[] Badges => _badges;

    public Transform? Free => _free;

    public Label? Own => _own;

    public int Sum { get; private set; }

    public bool WasBoundWhenCreated { get; private set; }

    protected internal override void OnCreated() => WasBoundWhenCreated = _txtTitle != null && _tabs.Length > 0;

    [Bind]
    private void OnTouched(int value) => Sum += value;
}
