namespace QvEngine.Layouts;

/// <summary>
/// Works styles, included pieces and the attributes of parts into the elements, so that what is left only names classes and their own
/// attributes. Layers go over each other in this order: the style that a style extends, the style, the element itself.
/// </summary>
internal sealed class LayoutExpander(LayoutTheme theme, Func<string, LayoutElement?> pieces, List<LayoutException> faults)
{
    private readonly Stack<string> _including = new();

    public LayoutElement Expand(LayoutElement written)
    {
        if (written.Type == "Include") return ExpandPiece(written);
        if (written.Type == "Piece") return ExpandBody(written, written, []);

        var whole = new LayoutElement(written.Type, written.File, written.Line) { Key = written.Key };
        string? style = written.Text("style");
        if (style is null && theme.Style(written.Type) is not null) style = written.Type;
        if (style is not null) LayStyle(whole, style, written, 0);
        LayOver(whole, written, whole.FindBelow("slot") ?? whole);
        whole.Take("style");
        foreach (var state in written.States)
            if (Target(whole, state.Name, state.Text) is var (element, own)) element.States.Add(state with { Name = own });
        for (int i = 0; i < whole.Children.Count; i++) whole.Children[i] = Expand(whole.Children[i]);
        return whole;
    }

    private void LayStyle(LayoutElement whole, string name, LayoutElement user, int depth)
    {
        if (theme.Style(name) is not { } style)
        {
            Fault(user, $"the theme has no style '{name}'.");
            return;
        }

        if (depth > 20)
        {
            Fault(style, $"style '{name}' extends itself.");
            return;
        }

        var layer = style.Copy();
        if (layer.Take("extends") is { } parent) LayStyle(whole, parent, style, depth + 1);
        LayOver(whole, layer, whole);
    }

    /// <summary>Lays one layer over what is there: parts melt into the parts of the same name, other children join the slot.</summary>
    private void LayOver(LayoutElement whole, LayoutElement layer, LayoutElement slot)
    {
        foreach (var child in layer.Children)
        {
            if (child.Type == "State") LayState(whole, child);
            else if (child.Text("part") is { } part && whole.FindBelow("part", part) is { } known) LayPart(known, child);
            else slot.Children.Add(child);
        }

        foreach (var (name, text) in layer.Attributes)
            if (Target(whole, name, text) is var (element, own)) element.Attributes[own] = text;
    }

    /// <summary>A part keeps its kind unless the layer gives it one: a plain content may become a column.</summary>
    private void LayPart(LayoutElement known, LayoutElement layer)
    {
        if (layer.Type != "Group") known.Type = layer.Type;
        LayOver(known, layer, known);
    }

    private void LayState(LayoutElement whole, LayoutElement state)
    {
        if (state.Take("name") is not { } name)
        {
            Fault(state, "a state needs a name.");
            return;
        }

        foreach (var (attribute, text) in state.Attributes)
            if (Target(whole, attribute, text) is var (element, own))
                element.States.Add(new StateText(whole.Key, name, own, text));
    }

    /// <summary>Where an attribute belongs: "label.size" is the attribute "size" of the part "label".</summary>
    private (LayoutElement Element, string Name)? Target(LayoutElement whole, string name, LayoutText text)
    {
        int dot = name.IndexOf('.');
        if (dot < 0 || char.IsUpper(name[0])) return (whole, name);
        if (whole.FindBelow("part", name[..dot]) is { } part) return (part, name[(dot + 1)..]);
        faults.Add(new LayoutException(text.File, text.Line, $"{whole.Type} has no part '{name[..dot]}'."));
        return null;
    }

    private LayoutElement ExpandPiece(LayoutElement include)
    {
        string path = include.Take("path") ?? "";
        var nothing = new LayoutElement("Group", include.File, include.Line);
        if (_including.Contains(path))
        {
            Fault(include, $"'{path}' includes itself.");
            return nothing;
        }

        if (pieces(path) is not { } piece)
        {
            Fault(include, $"there is no layout '{path}'.");
            return nothing;
        }

        _including.Push(path);
        var whole = ExpandBody(piece, include, include.Attributes);
        _including.Pop();
        return whole;
    }

    /// <summary>Puts the parameters in, then lays the other attributes and the children of the including element over the piece.</summary>
    private LayoutElement ExpandBody(LayoutElement piece, LayoutElement user, Dictionary<string, LayoutText> given)
    {
        var parameters = piece.Type == "Piece" ? piece.Attributes : [];
        if (piece.Type == "Piece" && piece.Children.Count != 1)
        {
            Fault(piece, "a piece holds exactly one element.");
            return new LayoutElement("Group", piece.File, piece.Line);
        }

        var body = (piece.Type == "Piece" ? piece.Children[0] : piece).Copy(text =>
        {
            string value = text.Value;
            foreach (var (name, usual) in parameters)
                value = value.Replace($"{{{name}}}", given.TryGetValue(name, out var own) ? own.Value : usual.Value, StringComparison.Ordinal);
            return value;
        });

        // What the user adds becomes part of the piece as written, so that it also reaches the parts that styles bring.
        foreach (var (name, text) in given)
            if (!parameters.ContainsKey(name)) body.Attributes[name] = text;
        body.States.AddRange(user.States);
        if (ReferenceEquals(piece, user)) return Expand(body);
        var slot = body.FindBelow("slot") ?? body;
        foreach (var child in user.Children)
        {
            string? part = child.Text("part");
            if (child.Type == "State" || (part is not null && HasPart(body, part))) body.Children.Add(child);
            else if (part is null || child.Type != "Group" || child.Children.Count > 0) slot.Children.Add(child);
            else Fault(child, $"'{_including.Peek()}' has no part '{part}' that could be changed.");
        }

        return Expand(body);
    }

    /// <summary>Whether an element brings this part itself or by its style. What it includes in turn is asked when its turn comes.</summary>
    private bool HasPart(LayoutElement body, string part)
    {
        if (body.Type == "Include" || body.FindBelow("part", part) is not null) return true;
        string style = body.Text("style") ?? body.Type;
        if (theme.Style(style) is null) return false;
        int known = faults.Count;
        var look = new LayoutElement(body.Type, body.File, body.Line);
        LayStyle(look, style, body, 0);
        faults.RemoveRange(known, faults.Count - known);
        return look.FindBelow("part", part) is not null;
    }

    private void Fault(LayoutElement at, string problem) => faults.Add(new LayoutException(at.File, at.Line, problem));
}
