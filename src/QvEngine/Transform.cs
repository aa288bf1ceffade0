using System.Numerics;
using QvEngine.Widgets;
using QvValues;

namespace QvEngine;

/// <summary>
/// Place, size, turn and scale of an object, in units of the 720 x 1280 screen. x grows to the right, y grows UPWARDS, (0, 0) is the
/// middle of the screen. An object's own space has its origin at its <see cref="Pivot"/>. Anchors are points of the parent's rectangle
/// (0, 0 = lower left, 1, 1 = upper right): with both anchors in one point the object keeps its size, else it stretches with the parent.
/// </summary>
public sealed class Transform
{
    private readonly GameObject _owner;
    private Vector2 _anchorMin = new(0.5f);
    private Vector2 _anchorMax = new(0.5f);
    private Vector2 _pivot = new(0.5f);
    private Vector2 _anchoredPosition;
    private Vector2 _sizeDelta = new(100);
    private Vector2 _scale = Vector2.One;
    private Vector2 _shift;
    private Vector2 _swell;
    private float _rotation;
    private bool _dirty = true;
    private Vector2 _size;
    private Vector2 _anchorPoint;
    private Matrix3x2 _world;

    internal Transform(GameObject owner) => _owner = owner;

    public GameObject GameObject => _owner;

    public Vector2 AnchorMin
    {
        get => _anchorMin;
        set => SetShape(ref _anchorMin, value);
    }

    public Vector2 AnchorMax
    {
        get => _anchorMax;
        set => SetShape(ref _anchorMax, value);
    }

    public Vector2 Pivot
    {
        get => _pivot;
        set => Set(ref _pivot, value);
    }

    /// <summary>The pivot's place, measured from the anchors.</summary>
    [Layouts.LayoutName("pos")]
    public Vector2 AnchoredPosition
    {
        get => _anchoredPosition;
        set => Set(ref _anchoredPosition, value);
    }

    /// <summary>The size, or with stretched anchors how much larger the object is than its part of the parent.</summary>
    public Vector2 SizeDelta
    {
        get => _sizeDelta;
        set => SetShape(ref _sizeDelta, value);
    }

    public Vector2 Scale
    {
        get => _scale;
        set => Set(ref _scale, value);
    }

    /// <summary>How far it sways off its place at this moment. The place itself stays, whoever reads or changes it meanwhile.</summary>
    internal Vector2 Shift
    {
        get => _shift;
        set => Set(ref _shift, value);
    }

    /// <summary>The same for its scale.</summary>
    internal Vector2 Swell
    {
        get => _swell;
        set => Set(ref _swell, value);
    }

    /// <summary>In degrees, against the clock.</summary>
    public float Rotation
    {
        get => _rotation;
        set
        {
            if (_rotation == value) return;
            _rotation = value;
            SetDirty();
        }
    }

    /// <summary>Distance of the lower left corner from the lower left anchor.</summary>
    public Vector2 OffsetMin
    {
        get => _anchoredPosition - (_sizeDelta * _pivot);
        set
        {
            var max = OffsetMax;
            SetOffsets(value, max);
        }
    }

    /// <summary>Distance of the upper right corner from the upper right anchor.</summary>
    public Vector2 OffsetMax
    {
        get => _anchoredPosition + (_sizeDelta * (Vector2.One - _pivot));
        set
        {
            var min = OffsetMin;
            SetOffsets(min, value);
        }
    }

    /// <summary>The real size. Setting it keeps the anchors.</summary>
    public Vector2 Size
    {
        get
        {
            Refresh();
            return _size;
        }
        set => SizeDelta = value - (ParentSize * (_anchorMax - _anchorMin));
    }

    public float Width
    {
        get => Size.X;
        set => Size = new Vector2(value, Size.Y);
    }

    public float Height
    {
        get => Size.Y;
        set => Size = new Vector2(Size.X, value);
    }

    /// <summary>The pivot's place in the parent's space.</summary>
    public Vector2 LocalPosition
    {
        get
        {
            Refresh();
            return _anchorPoint + _anchoredPosition;
        }
        set
        {
            Refresh();
            AnchoredPosition = value - _anchorPoint;
        }
    }

    /// <summary>The pivot's place on the screen.</summary>
    public Vector2 Position
    {
        get => RestMatrix.Translation;
        set => LocalPosition = _owner.Parent is { } parent ? parent.Transform.ToLocal(value) : value;
    }

    /// <summary>The rectangle in the object's own space: the pivot is its origin.</summary>
    public Rect Rect
    {
        get
        {
            var size = Size;
            return new Rect(-_pivot.X * size.X, -_pivot.Y * size.Y, size.X, size.Y);
        }
    }

    /// <summary>From the object's own space to the screen. Setting it changes place, turn and scale, as far as no skew is asked for.</summary>
    public Matrix3x2 WorldMatrix
    {
        get
        {
            Refresh();
            return _world;
        }
        set
        {
            var local = value;
            if (_owner.Parent is { } parent)
            {
                if (!Matrix3x2.Invert(parent.Transform.WorldMatrix, out var inverse)) return;
                local = value * inverse;
            }

            float scaleX = MathF.Sqrt((local.M11 * local.M11) + (local.M12 * local.M12));
            float flip = (local.M11 * local.M22) - (local.M12 * local.M21) < 0 ? -1 : 1;
            Scale = new Vector2(scaleX, flip * MathF.Sqrt((local.M21 * local.M21) + (local.M22 * local.M22)));
            Rotation = MathF.Atan2(local.M12, local.M11) * (180 / MathF.PI);
            LocalPosition = local.Translation;
        }
    }

    /// <summary>The world matrix as it is when the object itself does not sway.</summary>
    internal Matrix3x2 RestMatrix
    {
        get
        {
            if (_shift == default && _swell == default) return WorldMatrix;
            var (shift, swell) = (_shift, _swell);
            (Shift, Swell) = (default, default);
            var rest = WorldMatrix;
            (Shift, Swell) = (shift, swell);
            return rest;
        }
    }

    /// <summary>The parent's size, or the screen's for a root.</summary>
    private Vector2 ParentSize => _owner.Parent is { } parent ? parent.Transform.Size : Screen.Size;

    /// <summary>Fills the parent's whole rectangle.</summary>
    public void Stretch()
    {
        AnchorMin = Vector2.Zero;
        AnchorMax = Vector2.One;
        SetOffsets(Vector2.Zero, Vector2.Zero);
    }

    public void SetOffsets(Vector2 min, Vector2 max)
    {
        SizeDelta = max - min;
        AnchoredPosition = min + (_sizeDelta * _pivot);
    }

    public Vector2 ToWorld(Vector2 local) => Vector2.Transform(local, WorldMatrix);

    /// <summary>From the screen to the object's own space. An object scaled to nothing has no such space: the answer is its pivot.</summary>
    public Vector2 ToLocal(Vector2 world) => Matrix3x2.Invert(WorldMatrix, out var inverse) ? Vector2.Transform(world, inverse) : Vector2.Zero;

    /// <summary>Whether a point of the screen lies in the rectangle.</summary>
    public bool Contains(Vector2 world) => Matrix3x2.Invert(WorldMatrix, out var inverse) && Rect.Contains(Vector2.Transform(world, inverse));

    /// <summary>Takes over place, size, turn and scale as they are written, not as they come out below the other's parent.</summary>
    internal void CopyFrom(Transform other)
    {
        (_anchorMin, _anchorMax, _pivot) = (other._anchorMin, other._anchorMax, other._pivot);
        (_anchoredPosition, _sizeDelta, _scale, _rotation) = (other._anchoredPosition, other._sizeDelta, other._scale, other._rotation);
        LayoutPass.Note();
        SetDirty();
    }

    internal void SetDirty()
    {
        if (_dirty) return;
        _dirty = true;
        foreach (var child in _owner.Children) child.Transform.SetDirty();
    }

    private void SetShape(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        LayoutPass.Note();
        Set(ref field, value);
    }

    private void Set(ref Vector2 field, Vector2 value)
    {
        if (field == value) return;
        field = value;
        SetDirty();
    }

    // Reading a child refreshes all above it first, so a clean object never stands below a dirty one.
    private void Refresh()
    {
        if (!_dirty) return;
        var parent = _owner.Parent?.Transform;
        parent?.Refresh();
        var parentSize = parent is null ? Screen.Size : parent._size;
        var parentPivot = parent is null ? new Vector2(0.5f) : parent._pivot;
        _size = (parentSize * (_anchorMax - _anchorMin)) + _sizeDelta;
        _anchorPoint = parentSize * (_anchorMin + ((_anchorMax - _anchorMin) * _pivot) - parentPivot);
        var place = _anchorPoint + _anchoredPosition + _shift;
        var scale = _scale + _swell;
        Matrix3x2 local;
        if (_rotation == 0)
        {
            local = new Matrix3x2(scale.X, 0, 0, scale.Y, place.X, place.Y);
        }
        else
        {
            var (sin, cos) = MathF.SinCos(_rotation * (MathF.PI / 180));
            local = new Matrix3x2(scale.X * cos, scale.X * sin, -scale.Y * sin, scale.Y * cos, place.X, place.Y);
        }

        _world = parent is null ? local : local * parent._world;
        _dirty = false;
    }
}
