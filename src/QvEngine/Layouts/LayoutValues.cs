using System.Globalization;
using System.Numerics;
using QvEngine.Animation;
using QvEngine.Animation.Clips;
using QvEngine.Animation.Emitters;
using QvEngine.Animation.Skeletons;
using QvEngine.Audio;
using QvEngine.Drawing;
using QvValues;

namespace QvEngine.Layouts;

/// <summary>Reads the values of attributes. Other parts of the engine and the game add the types that they bring.</summary>
public static class LayoutValues
{
    private static readonly Dictionary<Type, Func<string, object?>> Readers = new()
    {
        [typeof(string)] = static text => text,
        [typeof(bool)] = static text => bool.Parse(text),
        [typeof(int)] = static text => int.Parse(text, CultureInfo.InvariantCulture),
        [typeof(long)] = static text => long.Parse(text, CultureInfo.InvariantCulture),
        [typeof(float)] = static text => Number(text),
        [typeof(double)] = static text => double.Parse(text, CultureInfo.InvariantCulture),
        [typeof(Color)] = static text => Color.Parse(text),
        [typeof(Vector2)] = static text => ReadVector2(text),
        [typeof(Vector4)] = static text => ReadVector4(text),
        [typeof(Rect)] = static text => ReadVector4(text) is var v ? new Rect(v.X, v.Y, v.Z, v.W) : default,
        [typeof(Curve)] = static text => ReadCurve(text),
        [typeof(Between)] = static text => Between.Read(text),
        [typeof(SkeletonData)] = static text => Expect(text, SkeletonData.Load),
        [typeof(Clip)] = static text => Expect(text, Clip.Load),
        [typeof(AudioClip)] = static text => Expect(text, AudioClip.Find),
        [typeof(TextMaterial)] = static text => ReadMaterial(text),
        [typeof(Sprite)] = static text => Expect(text, Sprites.Find),
        [typeof(Texture)] = static text => Expect(text, Resources.Picture),
    };

    /// <summary>Set while layouts are checked: a picture that is missing is a fault then. In the game it is a gap and a line in the log.</summary>
    internal static bool RefusesMissingPictures { get; set; }

    /// <summary>Teaches layouts to read a type. The reader throws a <see cref="FormatException"/> that says what is wrong and how to write it.</summary>
    public static void Add<T>(Func<string, T> read) => Readers[typeof(T)] = text => read(text);

    /// <summary>Reads one number ("both") or two ("x y").</summary>
    public static Vector2 ReadVector2(string text)
    {
        var numbers = Numbers(text);
        return numbers.Length switch
        {
            1 => new Vector2(numbers[0]),
            2 => new Vector2(numbers[0], numbers[1]),
            _ => throw new FormatException($"'{text}' is no pair. Write one number for both, or two."),
        };
    }

    /// <summary>Reads "all", "horizontal vertical" or "left top right bottom".</summary>
    public static Vector4 ReadVector4(string text)
    {
        var numbers = Numbers(text);
        return numbers.Length switch
        {
            1 => new Vector4(numbers[0]),
            2 => new Vector4(numbers[0], numbers[1], numbers[0], numbers[1]),
            4 => new Vector4(numbers),
            _ => throw new FormatException($"'{text}' has {numbers.Length} numbers. Write 1, 2 (horizontal vertical) or 4 (left top right bottom)."),
        };
    }

    /// <summary>Whether layouts can write a value of the type.</summary>
    internal static bool Knows(Type type) => type.IsEnum || Readers.ContainsKey(type) || (type.IsArray && Knows(type.GetElementType()!));

    internal static float[] Numbers(string text) => Array.ConvertAll(Words(text), Number);

    internal static string[] Words(string text) => text.Split((char[])[' ', ',', '\n', '\r', '\t'], StringSplitOptions.RemoveEmptyEntries);

    /// <summary>Reads the text as the type; a <see cref="FormatException"/> says what is wrong with it.</summary>
    internal static object? Read(Type type, string text)
    {
        if (Nullable.GetUnderlyingType(type) is { } inner) return text.Length == 0 ? null : Read(inner, text);
        if (type.IsArray) return ReadArray(type.GetElementType()!, text);
        if (type.IsEnum) return ReadEnum(type, text);
        if (!Readers.TryGetValue(type, out var read)) throw new FormatException($"layouts cannot write a {type.Name}.");
        try
        {
            return read(text);
        }
        catch (Exception error) when (error is OverflowException or FormatException && type.IsPrimitive)
        {
            throw new FormatException($"'{text}' is no {type.Name}.", error);
        }
    }

    internal static float Number(string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float number) ? number : throw new FormatException($"'{text}' is no number.");

    private static Array ReadArray(Type type, string text)
    {
        var words = Words(text);
        var array = Array.CreateInstance(type, words.Length);
        for (int i = 0; i < words.Length; i++) array.SetValue(Read(type, words[i]), i);
        return array;
    }

    private static object ReadEnum(Type type, string text) =>
        Enum.TryParse(type, string.Join(',', Words(text)), true, out object? value) && !char.IsAsciiDigit(text[0])
            ? value
            : throw new FormatException($"'{text}' is none of {string.Join(", ", Enum.GetNames(type))}.");

    private static T? Expect<T>(string name, Func<string, T?> find) where T : class
    {
        if (name.Length == 0) return null;
        var found = find(name);
        return found is null && RefusesMissingPictures ? throw new FormatException($"there is no {typeof(T).Name} '{name}'.") : found;
    }

    /// <summary>Reads the colour of a rim and perhaps its width, or the name of a material that was given one.</summary>
    private static TextMaterial? ReadMaterial(string text)
    {
        if (text.Length == 0) return null;
        if (TextMaterial.Named.TryGetValue(text, out var named)) return named;
        string[] words = Words(text);
        return TextMaterial.Rim(Color.Parse(words[0]), words.Length > 1 ? Number(words[1]) : 0);
    }

    /// <summary>
    /// Reads the points "time:value time:value ...", joined by a smooth line. A point may add the slopes before and after it:
    /// "time:value:in:out". Or the name of a <see cref="KeyCurve"/> from 0 to 1.
    /// </summary>
    private static Curve ReadCurve(string text)
    {
        if (KeyCurve.TryParse(text, out var named) && named != KeyCurve.Step)
            return new Curve(new CurveKey(0, 0, named.Leave, named.Leave), new CurveKey(1, 1, named.Arrive, named.Arrive));
        var points = Array.ConvertAll(Words(text), static word => Array.ConvertAll(word.Split(':'), Number));
        var keys = new CurveKey[points.Length];
        for (int i = 0; i < points.Length; i++)
        {
            var point = points[i];
            if (point.Length is not (2 or 4)) throw new FormatException($"'{text}' is no curve. Write points time:value, for example 0:0 0.5:1.2 1:1.");
            var (before, after) = (points[Math.Max(0, i - 1)], points[Math.Min(points.Length - 1, i + 1)]);
            float slope = after[0] == before[0] ? 0 : (after[1] - before[1]) / (after[0] - before[0]);
            keys[i] = point.Length == 4 ? new CurveKey(point[0], point[1], point[2], point[3]) : new CurveKey(point[0], point[1], slope, slope);
        }

        return new Curve(keys);
    }
}
