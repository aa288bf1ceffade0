using ContentBuilder.Scenes;

namespace ContentBuilder.Steps;

/// <summary>Paints the backgrounds.</summary>
internal sealed class PictureStep : IStep
{
    private static readonly string[] Painters = ["ContentBuilder/Art", "ContentBuilder/Board", "ContentBuilder/Films", "ContentBuilder/Icons", "ContentBuilder/Kit", "ContentBuilder/Scenes"];

    public IEnumerable<Job> Plan(ContentFolder content) => PictureBook.With(content).Select(picture =>
        new Job($"picture/{picture.Name}", output => output.Write($"picture/{picture.FileName}", PictureWriter.Paint(picture))) { Code = [.. Painters, .. picture.Code], Files = picture.Files });
}
