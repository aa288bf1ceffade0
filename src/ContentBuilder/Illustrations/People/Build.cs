namespace ContentBuilder.Illustrations.People;

/// <summary>How broad a body is, compared with a slim one.</summary>
internal readonly record struct Build(float Shoulders, float Waist, float Hips, float Limbs = 1)
{
    public static readonly Build Slim = new(.9f, .9f, .96f, .9f);
    public static readonly Build Woman = new(.94f, .96f, 1.04f, .94f);
    public static readonly Build Man = new(1.16f, 1.24f, .98f, 1.12f);
    public static readonly Build Stout = new(1.62f, 2.2f, 1.55f, 1.5f);
}
