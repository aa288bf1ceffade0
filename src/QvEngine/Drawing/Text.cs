using System.Numerics;
using QvEngine.Drawing.Lettering;
using QvEngine.Layouts;
using QvEngine.Widgets;
using QvValues;

namespace QvEngine.Drawing;

/// <summary>
/// A text in its object's rectangle. It reads tags (see <see cref="HasTags"/>), wraps by the rules of the languages, and knows its
/// preferred size right after it was set. What does not change is painted once and kept.
/// </summary>
public class Text : Graphic, IMeasured
{
    private readonly TextLayout _layout = new();
    private readonly List<LinePicture> _pictures = [];
    private string _value = "";
    private bool _hasTags = true;
    private float _size = 24;
    private FontWeight _weight = FontWeight.Bold;
    private TextLanguage _language;
    private TextLanguage _readFor;
    private float _lineSpacing = 1;
    private TextAlign _align = TextAlign.Center;
    private VerticalAlign _verticalAlign = VerticalAlign.Middle;
    private TextOverflow _overflow;
    private bool _wraps = true;
    private float _minSize;
    private bool _isRead;
    private bool _isPlaced;
    private bool _isPainted;
    private Vector2 _placedIn;
    private float _placedSize;
    private TextLook _paintedLook;
    private int _paintedCharacters;
    private Matrix3x2 _lastWorld;

    /// <summary>Raised when the text, its font or its size changed.</summary>
    public event Action? LayoutChanged;

    [LayoutName("text")]
    public virtual string Value
    {
        get => _value;
        set
        {
            value ??= "";
            if (_value == value) return;
            _value = value;
            Reread();
        }
    }

    /// <summary>
    /// Whether tags are read. Switch it off for what other players wrote: it is drawn as it is, and in the letters of its own language
    /// unless <see cref="Language"/> says another.
    /// </summary>
    public bool HasTags
    {
        get => _hasTags;
        set => Change(ref _hasTags, value);
    }

    /// <summary>Whether the text goes on where its writer began a new line, for a place that has only a few.</summary>
    public bool JoinsLines
    {
        get;
        set => Change(ref field, value);
    }

    /// <summary>Height of the letters' square in units.</summary>
    [LayoutName("fontSize")]
    public float Size
    {
        get => _size;
        set => Change(ref _size, Math.Max(value, 1));
    }

    public FontWeight Weight
    {
        get => _weight;
        set => Change(ref _weight, value);
    }

    /// <summary>Whose forms of the letters it has. A list of languages shows each in its own.</summary>
    public TextLanguage Language
    {
        get => _language;
        set => Change(ref _language, value);
    }

    /// <summary>Rim and shadow, or null for plain letters.</summary>
    [LayoutName("rim")]
    public TextMaterial? Material { get; set; }

    /// <summary>The colour at the foot of the letters, if they change colour from top to bottom.</summary>
    public Color? BottomColor { get; set; }

    /// <summary>Distance of the lines as a multiple of the usual one.</summary>
    public float LineSpacing
    {
        get => _lineSpacing;
        set => Replace(ref _lineSpacing, value);
    }

    public TextAlign Align
    {
        get => _align;
        set => Replace(ref _align, value);
    }

    public VerticalAlign VerticalAlign
    {
        get => _verticalAlign;
        set => Replace(ref _verticalAlign, value);
    }

    /// <summary>Whether long lines go on in the next one.</summary>
    public bool Wraps
    {
        get => _wraps;
        set => Replace(ref _wraps, value);
    }

    /// <summary>What was written by players (see <see cref="HasTags"/>) and does not wrap ends with dots in any case.</summary>
    public TextOverflow Overflow
    {
        get => _overflow;
        set => Replace(ref _overflow, value);
    }

    /// <summary>Above 0: a text that does not fit its rectangle becomes smaller, down to this size.</summary>
    public float MinSize
    {
        get => _minSize;
        set => Replace(ref _minSize, value);
    }

    /// <summary>Each line is filled then, so that what is written already stays where it is.</summary>
    internal bool IsBeingWritten { get; set; }

    /// <summary>How many characters are shown, tags not counted. The others keep their place.</summary>
    public int VisibleCharacters { get; set; } = int.MaxValue;

    /// <summary>All characters, tags not counted.</summary>
    public int CharacterCount
    {
        get
        {
            Read();
            return _layout.Characters.Length;
        }
    }

    /// <summary>What the player reads, without tags.</summary>
    internal string PlainValue
    {
        get
        {
            Read();
            return _layout.Characters.ToString();
        }
    }

    /// <summary>The letters as they stand in the rectangle.</summary>
    internal TextLayout Layout
    {
        get
        {
            Place();
            return _layout;
        }
    }

    /// <summary>The size of the letters, after they were made smaller to fit.</summary>
    internal float ShownSize
    {
        get
        {
            Place();
            return _placedSize;
        }
    }

    /// <summary>Width of the widest line when nothing wraps.</summary>
    public float PreferredWidth => Measure(float.PositiveInfinity).X;

    /// <summary>Height of all lines in the present width.</summary>
    public float PreferredHeight => Measure(Transform.Width).Y;

    /// <summary>Size of the text when its lines may be so wide. One that does not wrap takes the room that it needs.</summary>
    public Vector2 Measure(float width)
    {
        if (!_wraps) width = float.PositiveInfinity;
        Read();
        _layout.Break(_size, width, _lineSpacing);
        // A text of a given height shrinks into it. In less width than its full lines take it would have to shrink more.
        if (_minSize == 0 || GameObject.Get<LayoutItem>() is not { Fit: FitSides.Width }) KeepPhrases(_size, width, float.PositiveInfinity);
        _isPlaced = false;
        return new Vector2(MathF.Ceiling(_layout.Width), MathF.Ceiling(_layout.Height));
    }

    /// <summary>
    /// The rectangle of a character in the object's own space, by its place in <see cref="Value"/> with tags. False: it belongs to a tag
    /// or is not shown.
    /// </summary>
    public bool TryGetCharacter(int index, out Rect rect)
    {
        Place();
        var corner = Corner();
        foreach (var line in _layout.Lines)
            for (int i = line.Start; i < line.End; i++)
            {
                var glyph = _layout.Glyphs[i];
                if (glyph.Source != index) continue;
                float height = _placedSize * _layout.Spans[glyph.Span].Style.Scale;
                rect = new Rect(corner.X + line.X + glyph.X, corner.Y - line.Baseline - (height * 0.12f), glyph.Advance * _placedSize, height);
                return true;
            }

        rect = default;
        return false;
    }

    /// <summary>The upper edge of a line in the object's own space.</summary>
    internal float TopOf(int line)
    {
        Place();
        float top = Corner().Y;
        foreach (var above in _layout.Lines[..line]) top -= above.Height;
        return top;
    }

    /// <inheritdoc />
    protected internal override void Draw(DrawList list)
    {
        if (_value.Length == 0 || Color.A <= 0) return;
        Place();
        var world = Transform.WorldMatrix;
        var look = new TextLook(_placedSize, Color.WithAlpha(1), BottomColor ?? Color.WithAlpha(1), Material);
        bool isSame = _isPainted && _paintedLook == look && _paintedCharacters == VisibleCharacters;
        (_isPainted, _paintedLook, _paintedCharacters) = (true, look, VisibleCharacters);

        float scale = MathF.Sqrt(MathF.Abs(world.GetDeterminant())) * list.PixelsPerUnit;
        bool isAtRest = _lastWorld == world || _lastWorld == default;
        _lastWorld = world;
        if (!(scale > 0.01f)) return;

        var corner = Corner();
        int count = 0;
        foreach (ref readonly var line in _layout.Lines)
        {
            var foot = new Vector2(corner.X + line.X, corner.Y - line.Baseline);
            int start = line.Start;
            do
            {
                var part = _layout.PartOf(line, start, _placedSize, TextPages.WidestPart / scale);
                start = part.End;
                if (count == _pictures.Count) _pictures.Add(new LinePicture());
                var picture = _pictures[count++];

                // While a text grows or shrinks it is drawn from the picture that is there, and painted sharp again when it rests.
                bool isSharp = picture.Scale == scale || (!isAtRest && picture.Scale > scale * 0.6f && picture.Scale < scale * 2.5f);
                if (!isSame || !isSharp || !picture.Shows(part) || !picture.IsReady(list.Renderer.TextPages))
                    picture.Paint(list.Renderer.TextPages, _layout, part, look, scale, VisibleCharacters);
                picture.Touch();
                if (!picture.IsEmpty) list.Line(picture, world, foot, Color.White.WithAlpha(Color.A), isAtRest, Effect);
            }
            while (start < line.End);
        }

        DrawSprites(list, world, corner);
    }

    /// <inheritdoc />
    protected internal override void OnHidden()
    {
        foreach (var picture in _pictures) picture.Release();
        _lastWorld = default;
    }

    private void DrawSprites(DrawList list, in Matrix3x2 world, Vector2 corner)
    {
        foreach (var line in _layout.Lines)
            foreach (ref readonly var glyph in _layout.Glyphs[line.Start..line.End])
            {
                if (glyph.Sprite is not { } sprite || glyph.Ordinal >= VisibleCharacters) continue;
                float height = _placedSize * _layout.Spans[glyph.Span].Style.Scale;
                float width = height * sprite.Size.X / sprite.Size.Y;
                float x = corner.X + line.X + glyph.X + (glyph.OffsetX * _placedSize);
                list.Sprite(sprite, world, new Rect(x, corner.Y - line.Baseline + (height * (0.365f - 0.5f)), width, height), Color.White.WithAlpha(Color.A), effect: Effect);
            }
    }

    /// <summary>The upper left corner of the block of lines in the object's own space.</summary>
    private Vector2 Corner()
    {
        var rect = Transform.Rect;
        float free = rect.Height - _layout.Height;
        return new Vector2(rect.X, rect.MaxY - (_verticalAlign switch { VerticalAlign.Top => 0, VerticalAlign.Middle => free / 2, _ => free }));
    }

    private void Place()
    {
        Read();
        var room = Transform.Size;
        if (_isPlaced && _placedIn == room) return;
        (_isPlaced, _placedIn, _isPainted) = (true, room, false);
        _placedSize = _size;
        Break(_size);
        if (_minSize > 0 && _minSize < _size && !Fits(room))
        {
            // Halving finds the size to a sixteenth of a unit or better.
            float low = _minSize, high = _size;
            while (high - low > 0.06f)
            {
                float middle = (low + high) / 2;
                Break(middle);
                if (Fits(room)) low = middle;
                else high = middle;
            }

            _placedSize = low;
            Break(low);
        }

        // What is cut off fills its lines, so that as much as possible can be read.
        if (EndsWithDots && !Fits(room)) _layout.Cut(_placedSize, room.X, room.Y);
        else KeepPhrases(_placedSize, LineWidth, room.Y);
        _layout.Align(_placedSize, _align, room.X);
    }

    /// <summary>Nobody knows how long a name is that a player has chosen. On one line it never runs into what stands beside it. A field moves with what is written.</summary>
    private bool EndsWithDots => _overflow == TextOverflow.Ellipsis || !(_hasTags || _wraps || IsBeingWritten);

    /// <summary>How long a line may be in the rectangle in which the text stands.</summary>
    private float LineWidth => _wraps ? _placedIn.X : float.PositiveInfinity;

    private bool Fits(Vector2 room) => _layout.Width <= room.X + 0.5f && _layout.Height <= room.Y + 0.5f;

    private void Break(float size) => _layout.Break(size, LineWidth, _lineSpacing);

    private void KeepPhrases(float size, float width, float height)
    {
        if (!IsBeingWritten) _layout.KeepPhrases(size, width, _lineSpacing, height, _align == TextAlign.Center);
    }

    private void Read()
    {
        if (_isRead && _readFor == Font.Language) return;
        (_isRead, _isPlaced, _isPainted, _readFor) = (true, false, false, Font.Language);
        var language = _language switch
        {
            TextLanguage.Player when _hasTags => Font.Language,
            TextLanguage.Player or TextLanguage.Own => WrittenLanguage.Of(_value, Font.Language),
            _ => _language,
        };
        _layout.Read(_value, _hasTags, Font.Of(_weight, language), _size, JoinsLines);
    }

    private void Change<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        Reread();
    }

    private void Replace<T>(ref T field, T value)
    {
        if (EqualityComparer<T>.Default.Equals(field, value)) return;
        field = value;
        _isPlaced = false;
        LayoutChanged?.Invoke();
    }

    private void Reread()
    {
        _isRead = _isPlaced = _isPainted = false;
        LayoutChanged?.Invoke();
    }
}
