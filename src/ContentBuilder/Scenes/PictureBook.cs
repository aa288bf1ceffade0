namespace ContentBuilder.Scenes;

/// <summary>All pictures outside the atlases. Battlefields are as high as the part of the screen above the board.</summary>
internal static class PictureBook
{
    public static readonly Picture[] All =
    [
        new("field_meadow", 720, 640, MeadowField.Paint),
        new("field_wood", 720, 640, DuskField.Paint),
        new("field_mine", 720, 640, CaveField.Paint),
        new("town", 720, 1280, TownGround.Paint),
    ];
}
