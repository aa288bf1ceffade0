using QvValues;

namespace QvEngine;

/// <summary>An upright rectangle that tells the components of its object when it begins to touch another one of a different group.</summary>
public sealed class ContactBox : Component
{
    private static readonly List<ContactBox> Boxes = [];
    private static readonly HashSet<(int, int)> Touching = [];
    private static readonly HashSet<(int, int)> TouchingNow = [];

    /// <summary>Boxes of one group never touch each other.</summary>
    public int Group { get; set; }

    protected internal override void OnShown() => Boxes.Add(this);

    protected internal override void OnHidden() => Boxes.Remove(this);

    internal static void RaiseContacts()
    {
        if (Boxes.Count < 2 && Touching.Count == 0) return;
        TouchingNow.Clear();
        for (int i = 0; i < Boxes.Count; i++)
            for (int j = i + 1; j < Boxes.Count; j++)
            {
                // A contact hook may hide boxes, so both numbers are checked again each time.
                if (i >= Boxes.Count || j >= Boxes.Count) break;
                var (a, b) = (Boxes[i], Boxes[j]);
                if (a.Group == b.Group || !a.WorldRect().Overlaps(b.WorldRect())) continue;
                var pair = (a.GameObject.Id, b.GameObject.Id);
                if (!TouchingNow.Add(pair) || Touching.Contains(pair)) continue;
                Raise(a, b);
                Raise(b, a);
            }

        Touching.Clear();
        Touching.UnionWith(TouchingNow);
    }

    private static void Raise(ContactBox own, ContactBox other)
    {
        foreach (var component in own.GameObject.Components)
        {
            if (!component.Hooks.Contact || !component.IsShown) continue;
            try
            {
                component.OnContact(other);
            }
            catch (Exception error)
            {
                Log.Error(component, nameof(OnContact), error);
            }
        }
    }

    private Rect WorldRect()
    {
        var rect = Transform.Rect;
        var a = Transform.ToWorld(rect.Min);
        var b = Transform.ToWorld(rect.Max);
        return new Rect(Math.Min(a.X, b.X), Math.Min(a.Y, b.Y), Math.Abs(b.X - a.X), Math.Abs(b.Y - a.Y));
    }
}
