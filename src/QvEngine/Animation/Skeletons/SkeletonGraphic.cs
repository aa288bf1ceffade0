using QvEngine.Drawing;
using QvEngine.Layouts;
using QvValues;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// Shows a figure and plays its animations. The figure's own zero point stands on the object's pivot. Nothing is computed before it is
/// drawn or asked for, so a figure out of the picture costs next to nothing.
/// </summary>
[LayoutName("Skeleton")]
public sealed partial class SkeletonGraphic : Graphic
{
    private const int Free = -2;

    private readonly Pose _pose = new();
    private readonly BoneMatrices _bones = new();
    private SkeletonData? _built;
    private Attachment?[] _wardrobe = [];
    private int[] _ownLooks = [];
    private ColorFlash _dark = new(new Color(0, 0, 0));
    private TintEffect? _darkEffect;
    private bool _isPosed;

    /// <summary>The figure. Other data ends all animations.</summary>
    public SkeletonData? Data
    {
        get;
        set
        {
            field = value;
            Build();
        }
    }

    /// <summary>Which of the figure's skins it wears. One that it does not have changes nothing.</summary>
    public string Skin
    {
        get;
        set
        {
            field = value;
            if (_built is not null && _built.Skins.TryGetValue(value, out var skin)) _wardrobe = skin;
        }
    } = "default";

    /// <summary>Whether the start animation begins anew at its end. To be set before it.</summary>
    public bool StartLoops { get; set; } = true;

    /// <summary>What the figure plays when it is set up.</summary>
    public string StartAnimation
    {
        get;
        set
        {
            field = value;
            PlayStart();
        }
    } = "";

    /// <summary>Mirrored left to right.</summary>
    public bool IsFlipped { get; set; }

    /// <summary>What black becomes. Light colours change less, white not at all.</summary>
    public Color Dark => _dark.Value;

    /// <summary>Whether there is a figure that can be animated.</summary>
    public bool IsReady => _built is not null;

    public bool HasSkin(string skin) => _built is not null && _built.HasSkin(skin);

    /// <summary>Sets the figure up anew, even with the same data: at rest, with nothing on its tracks but the start animation.</summary>
    public void Rebuild()
    {
        _built = null;
        Build();
    }

    /// <summary>
    /// Shows another attachment in a slot, or none, whatever the animations want there. False: the figure has no such slot, or no such attachment
    /// in it.
    /// </summary>
    public bool SetAttachment(string slot, string? attachment)
    {
        int number = FindSlot(slot);
        int look = attachment is null ? -1 : _built is null ? Free : Array.IndexOf(_built.Looks, new Look(number, attachment));
        if (number < 0 || (look < 0 && attachment is not null)) return false;
        _ownLooks[number] = look;
        _isPosed = false;
        return true;
    }

    /// <summary>Lifts the dark colours to this one: white lets the figure flash, red lets it glow. After some seconds (0: never) it is taken back, at once or bit by bit.</summary>
    public void SetDark(Color color, float seconds = 0, bool fades = false) => _dark.Set(color, seconds, fades);

    /// <summary>The pictures of figures that appear together are read side by side, not one after the other in their first frame.</summary>
    protected internal override void OnShown() => _ = _built?.Page?.LoadAsync();

    private int FindSlot(string slot)
    {
        var slots = _built is null ? [] : _built.Slots;
        for (int i = 0; i < slots.Length; i++)
            if (slots[i].Name == slot) return i;
        return -1;
    }

    private void Build()
    {
        if (ReferenceEquals(_built, Data)) return;
        ClearTracks();
        _built = Data;
        _isPosed = false;
        if (_built is null) return;
        _wardrobe = _built.Skins.TryGetValue(Skin, out var skin) ? skin : _built.Skins["default"];
        if (_ownLooks.Length != _built.Slots.Length) _ownLooks = new int[_built.Slots.Length];
        Array.Fill(_ownLooks, Free);
        if (IsShown) _ = _built.Page?.LoadAsync();
        PlayStart();
    }

    private void PlayStart()
    {
        if (_built is not null && StartAnimation.Length > 0) Play(StartAnimation, StartLoops);
    }
}
