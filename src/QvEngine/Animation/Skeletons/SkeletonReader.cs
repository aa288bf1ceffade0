using System.Numerics;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Animation.Skeletons;

/// <summary>
/// Reads a figure from its text file "skeleton/NAME.txt". Each line begins with a word that says what it is; names hold no spaces; empty
/// lines and those that begin with # do not count. All places are in units of the FIGURE's space as it stands AT REST, y upwards, also
/// those of inner bones: paint the figure whole, cut it into parts, and write down where each joint and each part was.
/// <code>
/// skeleton 1                              always the first line
/// rig NAME                                begins with all of that file; what follows adds to it or replaces it. So figures share animations
/// page NAME PIXELS                        the picture "skeleton/NAME" with all parts, and its pixels for one unit
/// bone NAME PARENT X Y [ANGLE]            a joint. PARENT is a bone above, or "-" for the figure itself
/// slot NAME BONE [LOOK] [#COLOUR] [light] [over|under SLOT]
///                                         shows LOOK at rest ("-": nothing; left out: the attachment with the slot's own name). Slots are
///                                         drawn in the order of the file unless one says over or under which other it belongs
/// skin NAME                               the attachments that follow belong to this skin; those before the first such line are in "default",
///                                         which also fills the gaps of the others
/// part SLOT LOOK U V W H X Y [WIDTH HEIGHT [ANGLE]]
///                                         a picture: its rectangle on the page (pixels from the upper left), and its MIDDLE in the figure
/// mesh SLOT LOOK                          a picture that bends, followed by its points and triangles
///   vertex X Y U V [BONE WEIGHT ...]      a point: its place in the figure and on the page. Without bones it follows the slot's bone
///   triangles A B C ...                   numbers of points, from 0
/// box SLOT LOOK X Y X Y X Y ...           a shape to test or to measure
/// point SLOT LOOK X Y [ANGLE]             a place to put something, such as the muzzle of a gun
/// animation NAME SECONDS                  followed by what it changes. Numbers are differences from rest:
///   move BONE KEYS                        TIME X Y, along the axes of the bone's parent
///   rotate BONE KEYS                      TIME DEGREES, against the clock
///   scale BONE KEYS                       TIME X Y, where 1 1 is rest
///   shear BONE KEYS                       TIME X Y, in degrees
///   color SLOT KEYS                       TIME #RRGGBBAA
///   show SLOT TIME LOOK TIME LOOK ...     "-" shows nothing
///   order TIME SLOT OVER SLOT OVER ...    from TIME on draws each SLOT right over another one. A line for each time; "order TIME" alone is rest
///   deform SLOT LOOK TIME [CURVE] X Y ... moves the points of a picture, in their order; what is left out stays. A line for each time
///   event TIME NAME [INT [FLOAT]] [TEXT]  reported when the animation comes to TIME
/// </code>
/// KEYS are times with their values, one after another. Between two keys the way is straight, or along a curve: its name after the values of
/// the later key, or before the first key for all of them. Curves: linear, step, smooth, inQuad, outQuad, inCubic, outCubic, inBack, outBack,
/// or LEAVE:ARRIVE, the speeds at both ends where 1 is the even pace. Example: "rotate head smooth 0 0  1.1 1.5  2.2 0".
/// </summary>
internal sealed partial class SkeletonReader(string name, string path)
{
    private const string DefaultSkin = "default";

    private readonly List<Bone> _bones = [];
    private readonly List<Slot> _slots = [];
    private readonly List<int> _order = [];
    private readonly List<Look> _looks = [];
    private readonly Dictionary<string, int> _boneNumbers = [];
    private readonly Dictionary<string, int> _slotNumbers = [];
    private readonly Dictionary<Look, int> _lookNumbers = [];
    private readonly Dictionary<string, Dictionary<int, Attachment>> _skins = new() { [DefaultSkin] = [] };
    private readonly List<Vector2> _points = [];
    private readonly List<Vector2> _texels = [];
    private readonly List<ushort> _triangles = [];
    private readonly List<BoneWeight> _weights = [];
    private readonly List<int> _weightEnds = [];
    private string _skin = DefaultSkin;
    private int _mesh = -1;
    private Texture? _page;
    private float _pixels = 2;

    public SkeletonData Read(string text)
    {
        int number = 0;
        try
        {
            foreach (var line in text.AsSpan().EnumerateLines())
            {
                number++;
                var words = new Words(line);
                if (words.IsAtEnd || words.Rest[0] == '#') continue;
                if (number == 1 && words.Rest is not "skeleton 1") throw new FormatException("the first line must be \"skeleton 1\". Build the content again.");
                if (number > 1) Read(ref words);
            }

            EndMesh();
            EndAnimation();
        }
        catch (FormatException error)
        {
            throw new InvalidDataException($"{path}({number}): {error.Message}", error);
        }

        return new SkeletonData(name, [.. _bones], [.. _looks], _animations.Values)
        {
            Page = _page,
            Slots = [.. _slots],
            Order = [.. _order],
            Skins = _skins.ToDictionary(static skin => skin.Key, skin => Dress(skin.Value)),
        };
    }

    private void Read(ref Words words)
    {
        var kind = words.Next();
        if (kind is not ("vertex" or "triangles")) EndMesh();
        switch (kind)
        {
            case "rig": TakeOver(words.Next().ToString()); break;
            case "page": ReadPage(ref words); break;
            case "bone": ReadBone(ref words); break;
            case "slot": ReadSlot(ref words); break;
            case "skin":
                _skin = words.Next().ToString();
                _skins.TryAdd(_skin, []);
                break;
            case "part": ReadPart(ref words); break;
            case "mesh": _mesh = ReadLook(ref words); break;
            case "vertex": ReadVertex(ref words); break;
            case "triangles":
                while (!words.IsAtEnd) _triangles.Add((ushort)Index(words.Whole(), _points.Count, "vertex"));
                break;
            case "box": ReadBox(ref words); break;
            case "point": _skins[_skin][ReadLook(ref words)] = new Attachment { Points = [ReadPoint(ref words)], Angle = words.NumberOr(0) }; break;
            default: ReadAnimated(kind, ref words); break;
        }
    }

    private void TakeOver(string rig)
    {
        if (SkeletonData.Load(rig) is not { } from) throw new FormatException($"the rig '{rig}' is missing or damaged.");
        _page = from.Page;
        foreach (var bone in from.Bones) AddBone(bone);
        foreach (var slot in from.Slots) AddSlot(slot);
        _order.Clear();
        _order.AddRange(from.Order);
        foreach (var look in from.Looks) NumberOf(look);
        var shared = from.Skins[DefaultSkin];
        foreach (var (skin, attachments) in from.Skins)
        {
            // What only fills a gap is left out, so that this figure can fill the gap with a picture of its own.
            var own = _skins[skin] = [];
            for (int i = 0; i < attachments.Length; i++)
                if (attachments[i] is { } attachment && (skin == DefaultSkin || !ReferenceEquals(attachment, shared[i]))) own[i] = attachment;
        }

        foreach (var animation in from.Animations.Values) _animations[animation.Name] = animation;
    }

    private void ReadPage(ref Words words)
    {
        string page = words.Next().ToString();
        _pixels = words.Number();
        string path = $"skeleton/{page}";
        _page = new Texture(page, Resources.FindPictureFile(path) ?? path) { IsFine = true };
    }

    private void ReadBone(ref Words words)
    {
        string bone = words.Next().ToString();
        var carrier = words.Next();
        int parent = carrier is "-" ? -1 : Bone(carrier);
        var made = new Bone(bone, parent, ReadPoint(ref words), words.NumberOr(0));
        if (!_boneNumbers.TryGetValue(bone, out int known)) AddBone(made);
        else if (parent < known) _bones[known] = made;
        else throw new FormatException($"the parent of '{bone}' must come before it.");
    }

    private void AddBone(Bone bone)
    {
        _boneNumbers.Add(bone.Name, _bones.Count);
        _bones.Add(bone);
    }

    private void ReadSlot(ref Words words)
    {
        string slotName = words.Next().ToString();
        int bone = Bone(words.Next());
        if (!_slotNumbers.ContainsKey(slotName)) AddSlot(new Slot(slotName, bone, -1, Color.White, false));
        int number = _slotNumbers[slotName];
        string? look = slotName;
        var color = Color.White;
        bool isLight = false;
        while (!words.IsAtEnd)
        {
            var word = words.Next();
            if (word is "light") isLight = true;
            else if (word[0] == '#') color = Color.Parse(word);
            else if (word is "over" or "under") Reorder(number, Slot(words.Next()), word is "over");
            else look = word is "-" ? null : word.ToString();
        }

        _slots[number] = new Slot(slotName, bone, look is null ? -1 : NumberOf(new Look(number, look)), color, isLight);
    }

    private void AddSlot(Slot slot)
    {
        _slotNumbers.Add(slot.Name, _slots.Count);
        _order.Add(_slots.Count);
        _slots.Add(slot);
    }

    private void Reorder(int slot, int other, bool isOver)
    {
        _order.Remove(slot);
        _order.Insert(_order.IndexOf(other) + (isOver ? 1 : 0), slot);
    }

    private void ReadPart(ref Words words)
    {
        int look = ReadLook(ref words);
        var (u, v, w, h) = (words.Number(), words.Number(), words.Number(), words.Number());
        var middle = ReadPoint(ref words);
        var half = new Vector2(words.NumberOr(w / _pixels), words.NumberOr(h / _pixels)) / 2;
        var turn = Matrix3x2.CreateRotation(words.NumberOr(0) * (MathF.PI / 180));
        _skins[_skin][look] = new Attachment
        {
            Points = [Corner(-1, 1), Corner(1, 1), Corner(1, -1), Corner(-1, -1)],
            Texels = [new(u, v), new(u + w, v), new(u + w, v + h), new(u, v + h)],
            Triangles = [0, 1, 2, 0, 2, 3],
        };

        Vector2 Corner(float x, float y) => middle + Vector2.Transform(half * new Vector2(x, y), turn);
    }

    private void ReadVertex(ref Words words)
    {
        if (_mesh < 0) throw new FormatException("a vertex must stand below its mesh.");
        _points.Add(ReadPoint(ref words));
        _texels.Add(ReadPoint(ref words));
        while (!words.IsAtEnd) _weights.Add(new BoneWeight(Bone(words.Next()), words.Number()));
        _weightEnds.Add(_weights.Count);
    }

    private void EndMesh()
    {
        if (_mesh < 0) return;
        int slotBone = _slots[_looks[_mesh].Slot].Bone;
        _skins[_skin][_mesh] = new Attachment
        {
            Points = [.. _points],
            Texels = [.. _texels],
            Triangles = [.. _triangles],
            Weights = [.. _weights],
            WeightEnds = _weights.Count == 0 ? [] : [.. _weightEnds],
        };
        if (_weights.Count > 0 && _weightEnds.Where((end, i) => end == (i == 0 ? 0 : _weightEnds[i - 1])).Any())
            throw new FormatException($"either all points of a mesh have bones or none, which then follow '{_bones[slotBone].Name}'.");
        _points.Clear();
        _texels.Clear();
        _triangles.Clear();
        _weights.Clear();
        _weightEnds.Clear();
        _mesh = -1;
    }

    private void ReadBox(ref Words words)
    {
        int look = ReadLook(ref words);
        var corners = new List<Vector2>();
        while (!words.IsAtEnd) corners.Add(ReadPoint(ref words));
        _skins[_skin][look] = new Attachment { Points = [.. corners] };
    }

    private static Vector2 ReadPoint(ref Words words)
    {
        float x = words.Number();
        return new Vector2(x, words.Number());
    }

    private int ReadLook(ref Words words)
    {
        int slot = Slot(words.Next());
        return NumberOf(new Look(slot, words.Next().ToString()));
    }

    private int NumberOf(Look look)
    {
        if (_lookNumbers.TryGetValue(look, out int known)) return known;
        _lookNumbers.Add(look, _looks.Count);
        _looks.Add(look);
        return _looks.Count - 1;
    }

    private int Bone(ReadOnlySpan<char> bone) =>
        _boneNumbers.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(bone, out int number) ? number : throw new FormatException($"there is no bone '{bone}' above this line.");

    private int Slot(ReadOnlySpan<char> slot) =>
        _slotNumbers.GetAlternateLookup<ReadOnlySpan<char>>().TryGetValue(slot, out int number) ? number : throw new FormatException($"there is no slot '{slot}' above this line.");

    private static int Index(int number, int count, string what) =>
        (uint)number < (uint)count ? number : throw new FormatException($"there is no {what} {number}.");

    private Attachment?[] Dress(Dictionary<int, Attachment> own)
    {
        var all = new Attachment?[_looks.Count];
        for (int i = 0; i < all.Length; i++) all[i] = own.TryGetValue(i, out var attachment) ? attachment : _skins[DefaultSkin].GetValueOrDefault(i);
        return all;
    }
}
