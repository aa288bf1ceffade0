using QvEngine.Layouts;
using QvValues;

namespace QvEngine.Tests.Layouts;

/// <summary>Stands for anything that a layout can set values on.</summary>
public class Label : Component
{
    [Bind] private float _speed = 2;

    public event Action<int>? Touched;

    public string Text { get; set; } = "";

    public Color Color { get; set; } = Color.White;

    public int[] Steps { get; set; } = [];

    public Label? Partner { get; set; }

    public float Speed => _speed;

    public void Touch(int value) => Touched?.Invoke(value);
}
