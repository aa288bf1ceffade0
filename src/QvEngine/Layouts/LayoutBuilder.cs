using System.Numerics;
using System.Reflection;
using QvEngine.Animation.Clips;
using QvEngine.Drawing;

namespace QvEngine.Layouts;

/// <summary>Makes the objects of an expanded layout. It runs once for each file; what it made is the template of all copies.</summary>
/// <param name="share">Lets the frame go on when this takes long; null to build at once.</param>
internal sealed class LayoutBuilder(LayoutTheme theme, Func<string, string> textOfKey, List<LayoutException> faults, FrameShare? share = null)
{
    private static readonly string[] OwnAttributes = ["id", "self", "part", "slot", "name", "tag", "active", "also", "key"];

    private readonly LayoutBinder _binder = new(faults);
    private readonly Dictionary<object, GameObject> _byKey = [];
    private readonly Dictionary<string, GameObject> _byName = [];
    private readonly List<Action> _afterwards = [];

    /// <param name="root">The expanded root element.</param>
    /// <param name="holder">The object below which the template is kept.</param>
    /// <param name="isWhole">False for a piece, whose ids and fields are judged where it is included.</param>
    public async ValueTask<GameObject> Build(LayoutElement root, GameObject holder, bool isWhole)
    {
        var made = new GameObject(NameOf(root), holder, root.Text("active") != "false");
        await Fill(made, root, isWhole);
        foreach (var step in _afterwards) step();
        if (isWhole) _binder.ReportMissing();
        return made;
    }

    private static string NameOf(LayoutElement element) => element.Text("name") ?? element.Text("id") ?? element.Text("part") ?? element.Type;

    private async ValueTask<LayoutPlace> Fill(GameObject made, LayoutElement element, bool isWhole)
    {
        if (share is { IsUsedUp: true }) await share.Renew();
        made.Tag = element.Text("tag") ?? "";
        if (element.Text("active") is not (null or "true" or "false")) Fault(element.File, element.Line, "active is 'true' or 'false'.");
        _byKey[element.Key] = made;
        _byName.TryAdd(made.Name, made);

        if (element.Type != "Group") AddComponent(made, element.Type, element);
        foreach (string also in LayoutValues.Words(element.Text("also") ?? "")) AddComponent(made, also, element);

        // Children come first: what a widget is told goes on to its parts.
        var docked = new List<(LayoutElement Element, LayoutPlace Place)>();
        foreach (var child in element.Children)
        {
            if (child.Type == "Clip")
            {
                AddClip(made, child);
                continue;
            }

            var inner = await Fill(new GameObject(NameOf(child), made, child.Text("active") != "false"), child, isWhole);
            if (inner.Side is not null) docked.Add((child, inner));
        }

        Dock(made, docked);
        SetAttributes(made, element);
        var place = new LayoutPlace(element, made.Transform, theme.Fill);
        Try(element, () => place.Apply(NaturalSize(made)));
        foreach (var state in element.States) AddLook(made, state);
        foreach (var component in made.Components)
            if (component is IBuilt built) Try(element, built.OnBuilt);
        if (isWhole && element.Text("id") is { } id) Try(element, () => _binder.BindId(id, made, element));
        if (isWhole && element.Text("self") is { } self) Try(element, () => _binder.BindSelf(self, made, element));
        if (element.Text("part") is { } part) _binder.BindPart(part, made, element);
        return place;
    }

    /// <summary>A clip that is written where it is played.</summary>
    private void AddClip(GameObject made, LayoutElement clip)
    {
        try
        {
            made.GetOrAdd<ClipPlayer>().Add(ClipReader.Read(clip, clip.Text("name") ?? ""));
        }
        catch (LayoutException fault)
        {
            faults.Add(fault);
        }
    }

    /// <summary>That of the picture. A side along which the picture is made to stretch has none (NaN).</summary>
    private static Vector2 NaturalSize(GameObject made)
    {
        var size = new Vector2(float.NaN);
        var sprite = made.Graphic is Image image ? image.Sprite : null;
        if (sprite is null || sprite == Sprite.White) return size;
        if (sprite.Border.X + sprite.Border.Z == 0) size.X = sprite.Size.X;
        if (sprite.Border.Y + sprite.Border.W == 0) size.Y = sprite.Size.Y;
        return size;
    }

    private void Dock(GameObject made, List<(LayoutElement Element, LayoutPlace Place)> docked)
    {
        if (docked.Count == 0) return;
        var elements = new List<Docked>();
        foreach (var (element, place) in docked.OrderBy(static one => one.Place.Side == "fill"))
            Try(element, () => elements.Add(place.Dock()));
        made.Add<Docks>().Begin([.. elements]);
    }

    private void AddComponent(GameObject made, string typeName, LayoutElement element)
    {
        if (LayoutTypes.Find(typeName, out string problem) is not { } type)
        {
            Fault(element.File, element.Line, problem);
            return;
        }

        // A style may bring a component that the element is itself.
        foreach (var known in made.Components)
            if (known.GetType() == type) return;
        var component = (Component)Activator.CreateInstance(type)!;
        made.Add(component);
        _binder.Remember(component, element);
    }

    /// <summary>Sets what the element says in the order in which its classes list it, so that a slider has its range before its value.</summary>
    private void SetAttributes(GameObject made, LayoutElement element)
    {
        var open = new Dictionary<string, LayoutText>(element.Attributes);
        foreach (string own in OwnAttributes) open.Remove(own);
        foreach (string attribute in open.Keys.Where(LayoutPlace.Knows).ToList()) open.Remove(attribute);

        for (int i = 0; i < made.Components.Length; i++)
        {
            var type = made.Components[i].GetType();
            foreach (var member in LayoutMembers.Of(type).All)
                if (open.Remove($"{type.Name}.{member.Name}", out var text) || open.Remove(member.Name, out text))
                    SetMember(made, i, member, text);
        }

        foreach (var (name, text) in open)
            if (!SetExtra(made, name, text, element))
                Fault(text.File, text.Line, $"{element.Type} has no attribute '{name}'. It has {string.Join(", ", KnownNames(made))}.");
        if (element.Attributes.TryGetValue("key", out var key)) SetKey(made, key);
    }

    private static IEnumerable<string> KnownNames(GameObject made) =>
        made.Components.Length == 0 ? ["only a place"]
            : made.Components.ToArray().SelectMany(static component => LayoutMembers.Of(component.GetType()).All).Select(static member => member.Name).Distinct().Order();

    private bool SetExtra(GameObject made, string name, LayoutText text, LayoutElement element)
    {
        // Every class has this one, so it says nothing about which of them is meant.
        if (name == "enabled") return false;
        foreach (var type in LayoutTypes.Extras)
        {
            if (LayoutMembers.Of(type).Find(name) is not { } member) continue;
            if (LayoutBinder.Part(made, type) is null) AddComponent(made, type.Name, element);
            SetMember(made, PartMap.IndexOf((Component)LayoutBinder.Part(made, type)!), member, text);
            return true;
        }

        return false;
    }

    private void SetMember(GameObject made, int component, LayoutMember member, LayoutText text)
    {
        var target = made.Components[component];
        if (member.Event is { } happening)
        {
            SetEvent(made, component, happening, text);
            return;
        }

        if (SceneTypes.HoldsParts(member.Type))
        {
            _afterwards.Add(() => SetParts(target, member, text));
            return;
        }

        Try(text, () => member.Set(target, LayoutValues.Read(member.Type, theme.Fill(text.Value))));
    }

    private void SetEvent(GameObject made, int component, EventInfo happening, LayoutText text)
    {
        if (EventWire.Find(made, component, happening, text.Value) is not { } wire)
            Fault(text.File, text.Line, $"no class here or above has a method '{text.Value}'.");
        else if (!wire.Fits())
            Fault(text.File, text.Line, $"{wire.Target.Name}.{text.Value} does not take what {happening.Name} gives: {happening.EventHandlerType}.");
        else
            made.Wires = [.. made.Wires, wire];
    }

    /// <summary>An attribute whose value is another element names it by its id, part or name.</summary>
    private void SetParts(Component target, LayoutMember member, LayoutText text)
    {
        var type = member.Type.IsArray ? member.Type.GetElementType()! : member.Type;
        var found = new List<object>();
        foreach (string name in LayoutValues.Words(text.Value))
            if (_byName.TryGetValue(name, out var named) && LayoutBinder.Part(named, type) is { } part) found.Add(part);
            else Fault(text.File, text.Line, $"there is no {type.Name} '{name}' in this layout.");
        if (found.Count == 0) return;
        var array = Array.CreateInstance(type, found.Count);
        for (int i = 0; i < found.Count; i++) array.SetValue(found[i], i);
        member.Set(target, member.Type.IsArray ? array : found[0]);
    }

    private void SetKey(GameObject made, LayoutText key)
    {
        foreach (var component in made.Components)
            if (LayoutMembers.Of(component.GetType()).Find("text") is { } member && member.Type == typeof(string))
            {
                Try(key, () => member.Set(component, textOfKey(key.Value)));
                return;
            }

        Fault(key.File, key.Line, "'key' needs an element with a text.");
    }

    private void AddLook(GameObject made, StateText state)
    {
        object? part = null;
        LayoutMember? member = null;
        foreach (var component in made.Components)
            if (member is null && LayoutMembers.Of(component.GetType()).Find(state.Name) is { Event: null } known) (part, member) = (component, known);
        if (member is null && LayoutMembers.Of(typeof(Transform)).Find(state.Name) is { } place) (part, member) = (made.Transform, place);
        if (member is null)
        {
            Fault(state.Text.File, state.Text.Line, $"{made.Name} has no attribute '{state.Name}' that a state could change.");
            return;
        }

        Try(state.Text, () =>
        {
            object? value = LayoutValues.Read(member.Type, theme.Fill(state.Text.Value));
            _byKey[state.WidgetKey].GetOrAdd<Looks>().Add(new LookChange(state.State.Split(' '), part!, member, value));
        });
    }

    private void Try(LayoutText text, Action step) => Try(text.File, text.Line, step);

    private void Try(LayoutElement element, Action step) => Try(element.File, element.Line, step);

    private void Try(string file, int line, Action step)
    {
        try
        {
            Resources.LookFor(file, line, step);
        }
        catch (Exception error) when (error is FormatException or TargetInvocationException)
        {
            Fault(file, line, (error.InnerException ?? error).Message);
        }
    }

    private void Fault(string file, int line, string problem) => faults.Add(new LayoutException(file, line, problem));
}
