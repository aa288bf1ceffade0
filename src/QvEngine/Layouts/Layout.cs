using QvEngine.Animation.Emitters;
using QvEngine.Animation.Skeletons;
using QvEngine.Drawing;

namespace QvEngine.Layouts;

/// <summary>A layout file, read and checked. Its objects are made once as a template, so that a copy is cheap.</summary>
public sealed class Layout
{
    internal Layout(string path, GameObject template) => (Path, Template) = (path, template);

    public string Path { get; }

    /// <summary>The objects to copy. They may be read (a child by name, the data of a component) but never change: they belong to no scene and no hook runs on them.</summary>
    public GameObject Template { get; }

    /// <summary>
    /// Reads the pixels of all its pictures and figures on other threads, and gets ready for the first copy, so that the frame in which it first
    /// shows waits for neither.
    /// </summary>
    public Task LoadPicturesAsync()
    {
        var components = new List<Component>();
        Template.GetAllInChildren(components);
        var pictures = components.OfType<Graphic>().SelectMany(TexturesOf).OfType<Texture>().Distinct().Select(static texture => texture.LoadAsync());
        return Task.WhenAll([.. pictures, CopyPlan.PrepareAsync(components.Select(static component => component.GetType()))]);
    }

    /// <summary>Compiles on other threads how its components are copied.</summary>
    internal Task PrepareCopyAsync()
    {
        var components = new List<Component>();
        Template.GetAllInChildren(components);
        return CopyPlan.PrepareAsync(components.Select(static component => component.GetType()));
    }

    /// <summary>Makes the objects below <paramref name="parent"/>. Their created and shown hooks have run when the call returns.</summary>
    public GameObject Create(GameObject? parent = null) => ObjectCopier.Copy(Template, parent);

    /// <summary>The same, and returns the component that the layout's root carries.</summary>
    public T Create<T>(GameObject? parent = null) where T : Component
    {
        // Asked before anything is made, so that a wrong layout leaves nothing behind.
        if (Template.Get<T>() == null) throw new InvalidOperationException($"The root of layout {Path} is no {typeof(T).Name}.");
        return Create(parent).Get<T>()!;
    }

    private static IEnumerable<Texture?> TexturesOf(Graphic graphic) => graphic switch
    {
        Image image => [image.Sprite?.Texture],
        RawImage raw => [raw.Texture],
        SkeletonGraphic figure => [figure.Data?.Page],
        Particles particles => [particles.Sprite?.Texture, particles.TrailSprite?.Texture, .. particles.Sprites.Select(static sprite => sprite?.Texture)],
        RibbonGraphic ribbon => [ribbon.Sprite?.Texture],
        _ => [],
    };
}
