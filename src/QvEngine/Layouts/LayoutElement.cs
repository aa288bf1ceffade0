using System.Globalization;
using System.Xml;
using System.Xml.Linq;

namespace QvEngine.Layouts;

/// <summary>An element of a layout file, as written and after styles and pieces are worked in.</summary>
internal sealed class LayoutElement(string type, string file, int line)
{
    public string Type { get; set; } = type;

    public string File { get; } = file;

    public int Line { get; } = line;

    /// <summary>Stays the same while the element is expanded, so that states can name the widget that they belong to.</summary>
    public object Key { get; init; } = new();

    public Dictionary<string, LayoutText> Attributes { get; private init; } = [];

    public List<LayoutElement> Children { get; private init; } = [];

    public List<StateText> States { get; } = [];

    public static LayoutElement Read(XElement xml, string file)
    {
        var element = new LayoutElement(xml.Name.LocalName, file, ((IXmlLineInfo)xml).LineNumber);
        foreach (var attribute in xml.Attributes())
            element.Attributes[attribute.Name.LocalName] = new LayoutText(attribute.Value, file, ((IXmlLineInfo)attribute).LineNumber);
        foreach (var child in xml.Elements())
            for (int i = CopiesOf(child, file); i > 0; i--)
            {
                element.Children.Add(Read(child, file));
                element.Children[^1].Attributes.Remove("copies");
            }

        return element;
    }

    public string? Text(string attribute) => Attributes.TryGetValue(attribute, out var text) ? text.Value : null;

    /// <summary>Takes an attribute away that steers the reading and sets nothing.</summary>
    public string? Take(string attribute)
    {
        string? text = Text(attribute);
        Attributes.Remove(attribute);
        return text;
    }

    /// <summary>How many equal elements one stands for.</summary>
    private static int CopiesOf(XElement xml, string file)
    {
        if (xml.Attribute("copies") is not { } copies) return 1;
        if (int.TryParse(copies.Value, CultureInfo.InvariantCulture, out int count) && count > 0) return count;
        throw new LayoutException(file, ((IXmlLineInfo)copies).LineNumber, $"copies '{copies.Value}' is no number above 0.");
    }

    /// <summary>A copy in which <paramref name="change"/> has gone over every text.</summary>
    public LayoutElement Copy(Func<LayoutText, string>? change = null) => new(Type, File, Line)
    {
        Attributes = Attributes.ToDictionary(static pair => pair.Key, pair => change is null ? pair.Value : pair.Value with { Value = change(pair.Value) }),
        Children = Children.ConvertAll(child => child.Copy(change)),
    };

    /// <summary>The first element below that has this attribute, with this value if one is given.</summary>
    public LayoutElement? FindBelow(string attribute, string? value = null)
    {
        foreach (var child in Children)
        {
            if (child.Attributes.TryGetValue(attribute, out var text) && (value is null || text.Value == value)) return child;
            if (child.FindBelow(attribute, value) is { } found) return found;
        }

        return null;
    }
}
