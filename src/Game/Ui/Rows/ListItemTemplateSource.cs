using QvEngine;
using QvEngine.Layouts;

namespace Game.Ui.Rows;

/// <summary>
/// Gives the view that stands for a thing by its kind: a reward's row shows a hero or a coin, a page the view of its event. Each kind has a
/// layout of its name in one folder, "HeroCostume" for example "hero_costume". What is given back is used again.
/// </summary>
public abstract class ListItemTemplateSource<TType> : Component
    where TType : struct, Enum
{
    /// <summary>Where the layouts of the kinds lie.</summary>
    public string Folder { get; set; } = "";

    /// <summary>How many of a kind are made ahead.</summary>
    public int PoolSize { get; set; } = 1;

    /// <summary>A view of the kind below the parent, or null when the kind has none.</summary>
    public GameObject? GetObject(TType type, GameObject? parent = null)
    {
        string path = $"{Folder}/{UIUtils.ToSnakeCase(type.ToString())}";
        if (!LayoutLibrary.Has(path)) return null;
        ObjectPool.Prepare(LayoutLibrary.Load(path), PoolSize);
        return ObjectPool.Take(path, parent);
    }

    /// <summary>Gives all views back that stand below the parent.</summary>
    public void ReturnObjects(GameObject parent)
    {
        for (int i = parent.ChildCount - 1; i >= 0; i--) ReturnObject(parent.Child(i));
    }

    /// <summary>Gives a view back. A method "ScrollCellReturn" of its classes hears of it.</summary>
    public void ReturnObject(GameObject taken)
    {
        taken.Send("ScrollCellReturn");
        ObjectPool.GiveBack(taken);
    }
}
